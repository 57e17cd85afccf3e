export const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text)
/** A number as it is shown: its first three and its last four digits. */
export function hideMobile(number?: string | number | null) {
  const text = String(number ?? '').trim()
  return text && `${text.slice(0, 3)}****${text.slice(-4)}`
}
