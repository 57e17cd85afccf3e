import { readPicture } from '@/device/readPicture'

const widest = 500
const lineHeight = 30
const bottom = 20

/** A picture with a side above 500 pixels becomes 500 wide; its height follows. */
export function stampedSize(width: number, height: number) {
  if (width <= widest && height <= widest) return { width, height }
  return { width: widest, height: Math.trunc((height * widest) / width) }
}

/** The lines of a watermark with their distance from the lower edge: the last one lowest, empty ones take no room. */
export const stampedLines = (watermark: string | string[] = []) =>
  [watermark]
    .flat()
    .filter(Boolean)
    .toReversed()
    .map((text, n) => ({ text, up: bottom + n * lineHeight }))

/** Draws a picture anew with a watermark in it; fails when it can't be read. */
export async function stampPicture(picture: Blob, watermark?: string | string[]): Promise<Blob | undefined> {
  const image = await readPicture(picture)
  const { width, height } = stampedSize(image.naturalWidth, image.naturalHeight)
  const canvas = Object.assign(document.createElement('canvas'), { id: 'firstCanvas', width, height })
  const surface = canvas.getContext('2d')!
  surface.drawImage(image, 0, 0, width, height)
  Object.assign(surface, { font: '24px sans-serif', fillStyle: 'red', textAlign: 'center' })
  for (const { text, up } of stampedLines(watermark)) surface.fillText(text, Math.trunc(width / 2), height - up)
  return new Promise(resolve => canvas.toBlob(blob => resolve(blob ?? undefined), 'image/jpeg', 0.4))
}
