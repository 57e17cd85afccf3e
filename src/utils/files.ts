import { extensions, type FileType } from '@/config/files'
import { device } from '@/device'
import { cover, toast, waitingBox } from '@/runtime/dialogs'
import { untilItComes } from '@/runtime/lost'
import { wishPage } from '@/runtime/pages'
import { forAsker, stay } from '@/runtime/stay'
import { api, request } from './request'

/** What kind of file a name stands for; false without an extension. */
export function getFileType(name?: string | null): FileType | false {
  const extension = (name ?? '').split('.').at(-1)!.toLowerCase()
  if (!extension) return false
  return (Object.keys(extensions) as (keyof typeof extensions)[]).find(type => extensions[type].includes(extension)) ?? 'other'
}

interface StoredFile {
  id: string
  objname: string
  downloadurl: string
}
/** Stores a file on the server; nothing when that failed, of which the user has been told. */
export async function uploadFile(file: File, showLoading = true): Promise<StoredFile | undefined> {
  const body = new FormData()
  body.append('file', file)
  const reply = await request<StoredFile>(api.uploadAttach, body, { showLoading }).catch(() => undefined)
  if (reply?.code === 200) return reply.data ?? undefined
}

const longestWait = 6000
/** What is being fetched, and for whom. */
const underWay = new Map<string, typeof stay>()

/** Fetches a file and shows it. The mark of loading goes after six seconds; the download goes on. */
export async function downloadBegin(url: string, name?: string): Promise<void> {
  if (underWay.get(url) === stay) return void toast('正在下载，请稍候')
  underWay.set(url, stay)
  waitingBox.show('加载中..')
  const late = setTimeout(waitingBox.hide, longestWait)
  try {
    await device.openFile(url, name)
  } catch {
    toast('下载链接错误，无法查看')
  } finally {
    underWay.delete(url)
    clearTimeout(late)
    waitingBox.hide()
  }
}

/** Opens an attachment: pictures here, unless the app is covered; anything else as the device does. */
export function downloadFile(url: string, name = url): void {
  const here = getFileType(name.split('?')[0]!) === 'image' && !cover.value
  if (!here) return void downloadBegin(url, name === url ? undefined : name)
  const wanted = wishPage()
  void forAsker(untilItComes(() => import('./imagePreview'), true)).then(({ previewImage }) => wanted() && previewImage(url))
}
