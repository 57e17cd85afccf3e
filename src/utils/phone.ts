export const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text)
/** A number as it is shown: its first three and its last four digits. */
export const hideMobile = (number?: string | null) => (number?.trim() ? `${number.slice(0, 3)}****${number.slice(-4)}` : '')
