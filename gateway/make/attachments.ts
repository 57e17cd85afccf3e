import { crc32, deflateSync } from 'node:zlib'
import { idFrom } from './chance'
import { pdf } from './pdf'

/** A picture of colour bands, as PNG. */
function picture(width = 480, height = 320): Buffer {
  const colours = [0x2f8f5b, 0x57b37b, 0xa8d5b5, 0xf3e9d2, 0xd9a05b]
  const rows = Buffer.alloc(height * (1 + width * 3))
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) rows.writeUIntBE(colours[Math.floor((x / width) * colours.length)]!, y * (1 + width * 3) + 1 + x * 3, 3)
  const chunk = (type: string, data: Buffer) => {
    const body = Buffer.concat([Buffer.from(type), data])
    const ends = Buffer.alloc(8)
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

/** A file as its name promises; a picture needs no words. */
export function makeFile(objname: string, text = '') {
  const [title = '', extension = ''] = objname.split('.')
  const kinds: Record<string, () => { type: string; content: Buffer }> = {
    png: () => ({ type: 'image/png', content: picture() }),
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
].map(file => ({ id: idFrom('attachment', file.objname), ...file }))
