import { encodeQR } from 'qr'

const margin = 4
/** Every code has the size of version 8, which takes so many bytes. */
const version = 8
const longest = 192
const size = 49 + 2 * margin

/** A text as a picture of its QR code, with the margin that readers need. */
export function qrCode(text: string): string {
  if (Buffer.byteLength(text) > longest) throw new Error('the text is too long for a code')
  const dots = encodeQR(text, 'raw', { ecc: 'low', encoding: 'byte', version, mask: 0, border: margin }).flatMap((row, y) =>
    row.map((dark, x) => (dark ? `M${x - margin} ${y - margin}h1v1h-1z` : '')),
  )
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-${margin} -${margin} ${size} ${size}"><path fill="#fff" d="M-${margin}-${margin}h${size}v${size}h-${size}z"/><path d="${dots.join('')}"/></svg>`
}
