import { appConfig } from '@/config'
import { device } from '@/device'
import { waitingBox } from '@/runtime'
import { guid } from '@/utils/random'
import { readLink } from '@/utils/webPage'
import { stampPicture } from './stamp'

/** What a web page says of the picture that it wants. */
export interface PictureOptions {
  watermark?: string | string[]
  name?: string
  sourceType?: string[]
}
/** Where the picture goes, with further fields that the storage wants. */
export interface StorageOptions {
  host: string
  dir: string
  [field: string]: unknown
}
interface Uploaded {
  status: 'success' | 'failed'
  url: string
  fileName?: string
  name: string
}

/** Pictures go nowhere but to the company's own storage. */
function ownStorage(host: string): boolean {
  const own = new URL(appConfig.ossPath).href.replace(/\/?$/, '/')
  return `${readLink(host)?.href}/`.startsWith(own)
}

async function send(picture: Blob, storage: StorageOptions, fileName: string): Promise<boolean> {
  const { host, dir } = storage
  const form = new FormData()
  for (const [field, value] of Object.entries(storage)) form.set(field, String(value))
  form.set('key', `${dir}/${fileName}`)
  form.set('success_action_status', '200')
  // The storage reads no field after the file.
  form.set('file', picture, fileName)
  const headers = { 'Content-Disposition': 'form-data; name="file"; filename="images.png"', 'x-oss-object-acl': 'public-read' }
  const { status } = await device.fetch(host, { method: 'POST', body: form, headers })
  return status === 200
}

/** Lets the user choose a picture, stamps it and stores it. Nothing when he chooses none or it can't be read. */
export async function uploadImgToOss(baseCfg: PictureOptions = {}, OSSCfg: StorageOptions): Promise<Uploaded | undefined> {
  const { name = '', watermark, sourceType = [] } = baseCfg
  const failed: Uploaded = { status: 'failed', url: '', name }
  if (!ownStorage(OSSCfg.host)) return failed
  const from = sourceType.length === 1 ? (sourceType[0] as 'camera' | 'album') : undefined
  const chosen = await device.chooseImage(from).catch(() => undefined)
  if (!chosen) return
  waitingBox.show()
  try {
    const picture = await stampPicture(chosen, watermark).catch(() => null)
    if (picture === null) return
    if (!picture) return failed
    const fileName = `${guid()}.jpg`
    if (!(await send(picture, OSSCfg, fileName))) return failed
    return { status: 'success', url: `${OSSCfg.host}/${OSSCfg.dir}/${fileName}`, fileName, name }
  } catch {
    return failed
  } finally {
    waitingBox.hide()
  }
}
