import { dialog, toast } from '@/runtime/dialogs'

/* What many pages need, from one place. */
export { openAndroidStore, requestAndroidPermission } from './android'
export { aesEncrypt, setPrivateKey } from './cipher'
export { guid } from './random'
export { formatDate, InitDateTime } from './dates'
export { errorReq } from './errorReq'
export { downloadFile, getFileType } from './files'
export { toast as Toast }

/** A message with one button. */
export const alert = (message: string, title?: string, confirmText?: string) => dialog({ message, title, confirmText })
/** A question; true when confirmed. */
export const confirmSync = (message: string, title?: string, confirmText?: string) => dialog({ message, title, confirmText, cancel: true })
