/*
 * A text of up to 192 bytes as a QR code. It is always version 8 with the lowest correction and the first mask:
 * any reader takes it from a screen, and nothing has to be chosen.
 */
const size = 49
const dataLength = 194
const correctionLength = 24
const versionBits = 0x085bc
const formatBits = 0x77c4
const alignments = [24, 42]

/** Products in the field of 256 elements in which the correction is computed. */
function multiply(a: number, b: number): number {
  let product = 0
  for (let bit = 7; bit >= 0; bit--) product = (product << 1) ^ ((product >> 7) * 0x11d) ^ (((b >> bit) & 1) * a)
  return product
}

const generator = (() => {
  let factors = [1]
  for (let n = 0, root = 1; n < correctionLength; n++, root = multiply(root, 2))
    factors = [...factors, 0].map((factor, at) => factor ^ multiply(factors[at - 1] ?? 0, root))
  return factors.slice(1)
})()

function correctionOf(block: number[]): number[] {
  let rest: number[] = Array(correctionLength).fill(0)
  for (const byte of block) {
    const factor = byte ^ rest[0]!
    rest = [...rest.slice(1), 0].map((value, at) => value ^ multiply(generator[at]!, factor))
  }
  return rest
}

/** The bytes in the order in which they stand in the code. */
function codewords(text: string): number[] {
  const bytes = [...Buffer.from(text)]
  if (bytes.length > dataLength - 2) throw new Error('the text is too long for a code')
  // Four bits tell that bytes follow, and shift everything by half a byte.
  const halves = [4, bytes.length >> 4, bytes.length & 15, ...bytes.flatMap(byte => [byte >> 4, byte & 15]), 0]
  const data = Array.from({ length: halves.length / 2 }, (_, n) => halves[2 * n]! * 16 + halves[2 * n + 1]!)
  while (data.length < dataLength) data.push((data.length - halves.length / 2) % 2 ? 0x11 : 0xec)
  const blocks = [data.slice(0, dataLength / 2), data.slice(dataLength / 2)]
  const between = (parts: number[][]) => parts[0]!.flatMap((_, n) => parts.map(part => part[n]!))
  return [...between(blocks), ...between(blocks.map(correctionOf))]
}

function draw(text: string): boolean[][] {
  const grid: boolean[][] = Array.from({ length: size }, () => Array(size))
  const set = (x: number, y: number, dark: boolean) => grid[y] && x >= 0 && x < size && (grid[y][x] = dark)
  /** Square rings around a point; those of these numbers are light. */
  const rings = (x: number, y: number, width: number, light: number[]) => {
    for (let dx = -width; dx <= width; dx++)
      for (let dy = -width; dy <= width; dy++) set(x + dx, y + dy, !light.includes(Math.max(Math.abs(dx), Math.abs(dy))))
  }
  const bit = (bits: number, n: number) => !!((bits >> n) & 1)

  for (let n = 0; n < size; n++)
    for (const [x, y] of [
      [n, 6],
      [6, n],
    ] as const)
      set(x, y, n % 2 === 0)
  for (const [x, y] of [
    [3, 3],
    [size - 4, 3],
    [3, size - 4],
  ] as const)
    rings(x, y, 4, [2, 4])
  for (const x of [6, ...alignments]) for (const y of [6, ...alignments]) if (Math.min(x, y) > 6 || x + y === 30) rings(x, y, 2, [1])
  for (let n = 0; n < 18; n++) {
    const [far, near] = [size - 11 + (n % 3), Math.floor(n / 3)]
    set(far, near, bit(versionBits, n))
    set(near, far, bit(versionBits, n))
  }
  for (let n = 0; n < 15; n++) {
    const dark = bit(formatBits, n)
    const near = n < 6 ? n : n < 8 ? n + 1 : 14 - n + (n === 8 ? 1 : 0)
    if (n < 8) set(8, near, dark)
    else set(near, 8, dark)
    if (n < 8) set(size - 1 - n, 8, dark)
    else set(8, size - 15 + n, dark)
  }
  set(8, size - 8, true)

  const words = codewords(text)
  let at = 0
  for (let right = size - 1; right > 0; right -= 2) {
    if (right === 6) right--
    const upward = ((right + 1) & 2) === 0
    for (let n = 0; n < size; n++)
      for (const x of [right, right - 1]) {
        const y = upward ? size - 1 - n : n
        if (grid[y]![x] !== undefined) continue
        set(x, y, bit(words[at >> 3]!, 7 - (at & 7)) !== ((x + y) % 2 === 0))
        at++
      }
  }
  return grid
}

/** The code as a picture, with the margin that readers need. */
export function qrCode(text: string): string {
  const dots = draw(text).flatMap((row, y) => row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : '')))
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-4 -4 ${size + 8} ${size + 8}"><path fill="#fff" d="M-4-4h${size + 8}v${size + 8}h-${size + 8}z"/><path d="${dots.join('')}"/></svg>`
}
