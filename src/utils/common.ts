import { dialog } from '@/runtime/dialogs'

/* What many pages need, from one place. */
export { setPrivateKey } from './cipher'

/** A message with one button. */
export const alert = (message: string, title?: string, confirmText?: string) => dialog({ message, title, confirmText })
/** A question; true when confirmed. Despite its name it answers no sooner than the user does: await it. */
export const confirmSync = (message: string, title?: string, confirmText?: string) => dialog({ message, title, confirmText, cancel: true })
