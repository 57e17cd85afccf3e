export const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text)
/** A number as it is shown: its first three and its last four digits. */
export const hideMobile = (number = '') => number.replace(/^(\d{3})\d+(\d{4})$/, '$1****$2')
