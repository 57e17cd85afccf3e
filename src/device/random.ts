/** 128 random bits in hexadecimal. (`crypto.randomUUID` has fewer, and pages without https lack it.) */
export const randomId = () => [...crypto.getRandomValues(new Uint8Array(16))].map(byte => byte.toString(16).padStart(2, '0')).join('')
