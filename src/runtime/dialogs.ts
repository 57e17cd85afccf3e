import {
  allowMultipleToast,
  closeDialog,
  showDialog,
  showLoadingToast,
  showNotify,
  showToast,
  type ToastOptions,
  type ToastWrapperInstance,
} from 'vant'
import { h, shallowRef } from 'vue'
import { clearings, coverPages } from './overlays'
import { forAsker } from './stay'

/** What stands over the whole app, as a phone's web view does, and so has to show the app's messages itself. */
interface Cover {
  toast(message: string, duration: number): void
  /** Without words, the waiting has ended. */
  waiting(message?: string): void
}
export const cover = shallowRef<Cover>()

allowMultipleToast()
let shown: ToastWrapperInstance | undefined
function show(options: ToastOptions & { message: string; duration: number }): () => void {
  cover.value?.toast(options.message, options.duration)
  shown?.close()
  const mine = showToast({ wordBreak: 'break-word', ...options })
  shown = mine
  return () => mine.close()
}

const burst = 800
const readingTime = 2000
let recent: string[] = []
let lastToast = 0
let closeToast = () => {}

/** A short message; gives the call that takes it away early. Messages that come in one burst show together, so that none is missed. */
export function toast(message: string): () => void {
  const now = performance.now()
  if (now - lastToast > burst) recent = []
  lastToast = now
  if (recent.includes(message)) return closeToast
  recent.push(message)
  return (closeToast = show({ message: recent.join('\n'), duration: readingTime * recent.length }))
}
/** White words on a dark ground in the middle of the screen. */
export const richToast = (message: string) => show({ message, duration: 2000, className: 'rich-toast' })

let waiting: ToastWrapperInstance | undefined
export const waitingBox = {
  show(message = '加载中') {
    cover.value?.waiting(message)
    waiting ??= showLoadingToast({ message, duration: 0, className: 'waiting-box' })
  },
  hide() {
    cover.value?.waiting()
    waiting?.close()
    waiting = undefined
  },
}

/**
 * A browser that translates the page puts elements of its own in the place of its texts, and what is written into those goes unseen.
 * So nothing that has shown one message is used for another: a new key has it made anew.
 */
let shows = 0
const anew = () => ({ key: ++shows })

/** Vant gives the focus only to a dialog that it has made before. Without it, Enter would press what lies below once more. */
const takeFocus = () => [...document.querySelectorAll<HTMLElement>('.van-dialog')].at(-1)?.focus()

interface Dialog {
  title?: string
  message: string
  /** Listed under the message. */
  entries?: string[]
  confirmText?: string
  /** Offers to say no; with words, by them. */
  cancel?: boolean | string
  /** What the back key answers. */
  byBack?: boolean
}
const withEntries = (message: string, entries: string[]) => () =>
  h('div', [
    message,
    h(
      'ol',
      { class: 'dialog-entries' },
      entries.map(entry => h('li', entry)),
    ),
  ])
const open = ({ title = '提示', message, entries, confirmText = '确定', cancel = false, byBack = false }: Dialog) =>
  new Promise<boolean>(resolve => {
    const closed = coverPages(closeDialog)
    const answer = (confirmed: boolean) => {
      closed()
      resolve(confirmed)
    }
    const events = { onClosed: () => answer(byBack), onOpen: takeFocus }
    showDialog({
      title,
      message: entries?.length ? withEntries(message, entries) : message,
      // Several lines are a list.
      messageAlign: message.includes('\n') ? 'left' : 'center',
      confirmButtonText: confirmText,
      showCancelButton: !!cancel,
      cancelButtonText: typeof cancel === 'string' ? cancel : '取消',
      closeOnPopstate: false,
      ...events,
      ...anew(),
    }).then(
      () => answer(true),
      () => answer(false),
    )
  })
let last: Promise<unknown> = Promise.resolve()
/** A dialog of the app; true when it was confirmed. One waits for the other. */
export function dialog(settings: Dialog): Promise<boolean> {
  const before = clearings
  const answer = last.then(() => before === clearings && open(settings))
  last = answer
  return forAsker(answer)
}
/** Ends once the user has answered all of them. */
export const dialogsAnswered = () => last

export const sheet = shallowRef<{ choices: string[]; choose: (index?: number) => void }>()
/** Choices from the bottom of the screen; gives the index of the chosen one. */
export const actionSheet = (choices: string[]) =>
  forAsker(
    new Promise<number | undefined>(resolve => {
      sheet.value?.choose()
      const closed = coverPages(() => choose())
      function choose(index?: number) {
        closed()
        sheet.value = undefined
        resolve(index)
      }
      sheet.value = { choices, choose }
    }),
  )

const bannerTypes = { success: 'success', warning: 'warning', error: 'danger' } as const
const lineTime = 1500
let lines: { message: string; shown: number }[] = []
/** A line across the top of the page. The next one stands under it where it comes too soon to replace it. */
export function banner(message: string, type: keyof typeof bannerTypes = 'success') {
  const now = performance.now()
  lines = [...lines.filter(line => now - line.shown < lineTime && line.message !== message), { message, shown: now }]
  const words = lines.map(line => line.message).join('\n')
  showNotify({ message: words, type: bannerTypes[type], duration: lineTime * lines.length, ...anew() })
}
