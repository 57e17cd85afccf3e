/*
 * Builds files in memory: a PNG painted pixel by pixel, a one-page PDF or plain text. `makeFile`
 * picks the kind by the extension and returns name, type and bytes, ready for a row of `attach`.
 * The list `attachments` is made on import, so the picture is painted then. Its ids are hashed
 * from the file names and stay the same from run to run.
 */
import { crc32, deflateSync } from 'node:zlib'
import { idFrom } from './chance'
import { pdf } from './pdf'

/** A freshly painted block of flats under a clear sky. */
function colourAt(x: number, y: number): number {
  // The first test that fits a pixel decides, so what stands in front comes first: trees, ground,
  // trunks and door, roofs, walls, and the sky last.
  const within = (left: number, top: number, width: number, height: number) => x >= left && x < left + width && y >= top && y < top + height
  if ([40, 430, 462].some(tree => Math.hypot(x - tree, y - 246) < 28)) return y < 244 ? 0x5a9a5c : 0x487f4c
  if (y >= 284) return y < 296 ? 0x7fae6b : 0x8c9096
  if (within(36, 270, 8, 14) || within(426, 270, 8, 14) || within(458, 270, 8, 14) || within(184, 244, 32, 40)) return 0x6b4f3a
  if (within(84, 52, 232, 8) || within(316, 122, 88, 8)) return 0x8a5a44
  // Windows repeat every 44 pixels from x = 90, with glass in the middle 22: x = 101 to 122 is the
  // first. Left of 90 the remainder is negative and gives none.
  const isWindow = (x - 90) % 44 >= 11 && (x - 90) % 44 < 33 && y % 42 < 24 && y < 240
  if (within(90, 60, 220, 224)) return isWindow && y > 80 ? 0x5f86a6 : y < 244 ? 0xf3e9d2 : 0xc08a5b
  if (within(310, 130, 88, 154)) return isWindow && y > 160 ? 0x55778f : y < 244 ? 0xdccfb2 : 0xa87850
  if (Math.hypot((x - 400) / 3, y - 52) < 14 || Math.hypot((x - 385) / 2, y - 42) < 12) return 0xffffff
  // The sky gains 2 red and 1 green every 7 rows; above the ground that stays too small to carry
  // into the next colour.
  return 0x8fc1ea + 0x020100 * Math.floor(y / 7)
}

/** A picture of a building site, as PNG. */
function picture(width = 480, height = 320): Buffer {
  // Each row starts with a filter byte, left at 0 for no filter, hence 1 + 3 × 480 = 1441 bytes a
  // row.
  const rows = Buffer.alloc(height * (1 + width * 3))
  for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) rows.writeUIntBE(colourAt(x, y), y * (1 + width * 3) + 1 + x * 3, 3)
  const chunk = (type: string, data: Buffer) => {
    const body = Buffer.concat([Buffer.from(type), data])
    const ends = Buffer.alloc(8)
    // The length counts the data alone, while the checksum covers type and data.
    ends.writeUInt32BE(data.length, 0)
    ends.writeUInt32BE(crc32(body), 4)
    return [ends.subarray(0, 4), body, ends.subarray(4)]
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 2, 0, 0, 0])
  header.writeUInt32BE(width, 0)
  header.writeUInt32BE(height, 4)
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a])
  return Buffer.concat([signature, ...chunk('IHDR', header), ...chunk('IDAT', deflateSync(rows)), ...chunk('IEND', Buffer.alloc(0))])
}

/**
 * Shared by all PNG files once painted, so whoever wrote into one content would change the others.
 */
let photo: Buffer | undefined

/** A file as its name promises; a picture needs no words. */
export function makeFile(objname: string, text = '') {
  // A name needs exactly one dot and one of the three extensions below; for another extension
  // there is no function to call.
  const [title = '', extension = ''] = objname.split('.')
  const kinds: Record<string, () => { type: string; content: Buffer }> = {
    png: () => ({ type: 'image/png', content: (photo ??= picture()) }),
    pdf: () => ({ type: 'application/pdf', content: pdf(title, text) }),
    txt: () => ({ type: 'text/plain; charset=utf-8', content: Buffer.from(`${title}\n\n${text}`) }),
  }
  return { objname, ...kinds[extension]!() }
}

/** The files that sample requests carry. */
export const attachments = [
  makeFile('现场照片.png'),
  makeFile('申请说明.txt', '资料齐全，数量与金额已核对。\n'),
  makeFile('报价单.pdf', '报价单号：YQ-0315\n报价有效期三十天，含税，含运费。'),
  makeFile('相关材料.pdf', '本件与原件一致，原件由申请部门留存。'),
].map(file => ({ id: idFrom('attachment', file.objname), ...file }))
