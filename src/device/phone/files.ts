/*
 * Takes pictures from the camera or album, and downloads files into the cache folder to show them
 * in the phone's viewer. A download's name is first stripped of what could lead elsewhere, then
 * matched with its address, so that each address keeps one path while the app runs.
 */
import { Camera, CameraResultType, CameraSource } from '@capacitor/camera'
import { FileTransfer } from '@capacitor/file-transfer'
import { FileViewer } from '@capacitor/file-viewer'
import { Directory, Filesystem } from '@capacitor/filesystem'
import { appConfig } from '@/config'
import { toast } from '@/runtime/dialogs'
import { forAsker } from '@/runtime/stay'
import { fileNameIn } from '../browser'

const sources = { camera: CameraSource.Camera, album: CameraSource.Photos }
const words = {
  promptLabelHeader: '选择图片',
  promptLabelCancel: '取消',
  promptLabelPhoto: '从相册选择',
  promptLabelPicture: '拍照',
}

export async function chooseImage(from?: 'camera' | 'album'): Promise<File | undefined> {
  const source = from ? sources[from] : CameraSource.Prompt
  try {
    const { webPath, format } = await Camera.getPhoto({ source, resultType: CameraResultType.Uri, quality: 90, ...words })
    const picture = await (await fetch(webPath!)).blob()
    return new File([picture], `${Date.now()}.${format}`, { type: `image/${format}` })
  } catch (fault) {
    // A user who cancels is told nothing; both cases give undefined.
    if (!/cancel/i.test(String(fault))) toast('无法使用相机或相册，请在手机设置中允许')
    return
  }
}

/** A name from outside never leads out of the folder. */
const plain = (name: string) => name.replace(/[\\/:*?"<>|\0]/g, '_').replace(/^\.+/, '')

/** From where each file of the folder came. */
const origins = new Map<string, string>()
/** Files of the same name stay apart: one of them may still be loading, or open in another app. */
function pathFor(name: string, address: string): string {
  let path = name
  // A path nobody has taken counts as this address's own, which ends the search, as does one it
  // took before.
  for (let n = 2; (origins.get(path) ?? address) !== address; n++) path = `${n}-${name}`
  origins.set(path, address)
  return path
}

export async function openFile(address: string, name?: string): Promise<void> {
  const source = new URL(address, appConfig.downloadPath)
  // A name such as ".." has nothing left once cleaned, hence "file".
  const { uri } = await Filesystem.getUri({
    directory: Directory.Cache,
    path: pathFor(plain(name ?? fileNameIn(source)) || 'file', source.href),
  })
  // The plugin may name no path; then the one asked for holds.
  const { path = uri } = await forAsker(FileTransfer.downloadFile({ url: source.href, path: uri }))
  await FileViewer.openDocumentFromLocalPath({ path })
}
