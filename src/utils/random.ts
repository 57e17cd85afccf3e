/** 128 random bits in hexadecimal. (`crypto.randomUUID` has fewer, and pages without https lack it.) */
export const randomId = () => [...crypto.getRandomValues(new Uint8Array(16))].map(byte => byte.toString(16).padStart(2, '0')).join('')

export const guid = () => randomId().replace(/^(.{8})(.{4}).(.{3}).(.{3})/, '$1-$2-4$3-a$4-')
