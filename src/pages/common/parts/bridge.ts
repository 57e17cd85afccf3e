import { onScopeDispose } from 'vue'
import { appConfig } from '@/config'
import { isOnTop, navigateBack, type Page, toast } from '@/runtime'
import { downloadFile } from '@/utils/files'
import { handled } from '@/utils/handled'
import { openWebPage, readLink, readWebAddress } from '@/utils/webPage'
import { type PictureOptions, type StorageOptions, uploadImgToOss } from './upload'

/** What a company web page posts to the app. */
interface BridgeMessage {
  action?: string
  msg?: unknown
  url?: string
  title?: string
  baseCfg?: PictureOptions
  OSSCfg?: StorageOptions
  /** The web page's function that receives the result. */
  callback?: string
}
const functionName = /^[A-Za-z_$][\w$]*$/

/** Whose pages are heard. Another port of the same host is somebody else. */
export const webOrigins = [appConfig.veltomoaPath, ...appConfig.webHosts].flatMap(
  place => readWebAddress(place.includes('://') ? place : `https://${place}`)?.origin ?? [],
)

/** The company's download server is the one place from which files may come over plain http. */
function readFileAddress(text: unknown): URL | undefined {
  const url = readLink(text)
  return url?.origin === readLink(appConfig.downloadPath)?.origin ? url : readWebAddress(text)
}

/** Hands a result to the web page's function of this name. */
type Reply = (callback: string, result: object) => void

/** Does what a web page posts to the page of the app that shows it. */
export function webPageActions(page: Page) {
  const { requestid = '' } = page.data
  const close = () => isOnTop(page) && navigateBack()

  const actions: Record<string, (message: BridgeMessage, reply: Reply) => unknown> = {
    back: close,
    flowSubmit({ msg }) {
      handled(requestid, typeof msg === 'string' ? msg : undefined)
      if (page.query.isBPM !== '1') close()
    },
    setTitle({ msg }) {
      page.title = String(msg ?? '')
    },
    downloadFile({ msg }) {
      const url = readFileAddress(msg)
      if (url) downloadFile(url.href)
      else toast('下载链接错误，无法查看')
    },
    goto3Url({ url, title = '' }) {
      // Which request the further page may handle is not known here: after a submission the lists ask the server.
      if (isOnTop(page) && readWebAddress(url)) return openWebPage(url!, { name: title })
    },
    async uploadImgToOss({ baseCfg, OSSCfg, callback = '' }, reply) {
      if (!OSSCfg || !functionName.test(callback)) return
      const result = await uploadImgToOss(baseCfg, OSSCfg)
      if (result) reply(callback, result)
    },
  }

  return (data: unknown, reply: Reply) => {
    // Several messages may come at once; the first one counts.
    const message = [data].flat()[0] as BridgeMessage | undefined
    const action = message?.action
    if (action && Object.hasOwn(actions, action)) void actions[action]!(message, reply)
  }
}

/**
 * Listens to the web page in a frame. Only the frame itself is heard, and only while it shows a page of a configured origin:
 * whatever else it was led to has no say here.
 */
export function useBridge(page: Page, frame: () => HTMLIFrameElement | null | undefined) {
  const act = webPageActions(page)
  function receive({ source, origin, data }: MessageEvent) {
    if (!source || source !== frame()?.contentWindow) return
    // A browser lets nobody call into a frame of another origin: the page is told which of its functions is meant.
    const reply: Reply = (callback, result) => (source as Window).postMessage({ callback, data: result }, origin)
    if (webOrigins.includes(origin)) act(data, reply)
  }
  addEventListener('message', receive)
  onScopeDispose(() => removeEventListener('message', receive))
}
