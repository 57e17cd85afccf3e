import { readdirSync, writeFileSync } from 'node:fs'
import sharp from 'sharp'
import type { Table } from './table'

/** Which pictures a new project has, by name; the drawing's share of the shorter side, and the ground that it stands on. */
const kinds = ({ icon, splash }: Table) => [
  { name: /ic_launcher_foreground\.png$/, picture: icon.picture, share: 2 / 3 },
  { name: /ic_launcher(_round)?\.png$/, picture: icon.picture, share: 1 },
  { name: /AppIcon.*\.png$/, picture: icon.picture, share: 1, background: icon.background },
  { name: /splash.*\.png$/, picture: splash.picture, share: 1 / 4, background: splash.background },
]
const clear = { r: 0, g: 0, b: 0, alpha: 0 }
const unitsPerInch = 72

async function draw(file: string, { picture, share, background }: ReturnType<typeof kinds>[number]) {
  const { width, height } = await sharp(file).metadata()
  const side = Math.round(Math.min(width, height) * share)
  const drawing = await sharp(picture).metadata()
  const density = (unitsPerInch * side) / Math.min(drawing.width, drawing.height)
  const input = await sharp(picture, { density }).resize(side, side, { fit: 'contain', background: clear }).png().toBuffer()
  const ground = sharp({ create: { width, height, channels: 4, background: background ?? clear } }).composite([{ input }])
  // The store of one system takes no see-through icons.
  const drawn = background ? ground.flatten({ background }).removeAlpha() : ground
  writeFileSync(file, await drawn.png().toBuffer())
}

/** Draws every picture of a project anew, in the size that it has. */
export async function drawPictures(folder: string, app: Table): Promise<void> {
  for (const name of readdirSync(folder, { recursive: true }) as string[]) {
    const kind = kinds(app).find(({ name: pattern }) => pattern.test(name))
    if (kind) await draw(`${folder}/${name}`, kind)
  }
}
