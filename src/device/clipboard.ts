import { NotSupported } from './types'

/** Puts a text on the clipboard. Browsers and the phone's shell offer it alike, but only to pages that came safely. */
export async function copyText(text: string): Promise<void> {
  if (!navigator.clipboard) throw new NotSupported('复制')
  await navigator.clipboard.writeText(text)
}
