import { decodeQR } from 'qr/decode.js'
import { readPicture } from './readPicture'

/** What the callers tell apart: the picture was read and holds no code. */
const noCode = Object.assign(new Error('no code in the picture'), { code: 3 })
const longestSide = 1000

/** Reads the QR code in a picture; fails when it can't. */
export async function readCode(picture: Blob): Promise<string> {
  const image = await readPicture(picture)
  const scale = longestSide / Math.max(image.naturalWidth, image.naturalHeight)
  const width = Math.round(image.naturalWidth * scale)
  const height = Math.round(image.naturalHeight * scale)
  const surface = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!
  surface.fillStyle = '#fff'
  surface.fillRect(0, 0, width, height)
  surface.drawImage(image, 0, 0, width, height)
  try {
    return decodeQR(surface.getImageData(0, 0, width, height), { timeLimit: 1000 })
  } catch {
    throw noCode
  }
}
