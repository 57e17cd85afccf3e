import makePurifier from 'dompurify'
import { appConfig } from '@/config'

/** A purifier of its own: its hook concerns nobody else. */
const purifier = makePurifier(window)

/** Addresses on the download server may be written without it. */
const complete = (address: string) =>
  address.startsWith('/') && !address.startsWith(`${appConfig.assetsPath}/`) ? appConfig.downloadPath + address : address

purifier.addHook('afterSanitizeAttributes', element => {
  for (const name of ['src', 'href']) {
    const address = element.getAttribute(name)
    if (address) element.setAttribute(name, complete(address))
  }
})

const plainAttributes =
  'width height align valign border cellpadding cellspacing colspan rowspan span nowrap bgcolor color face size start type dir lang'.split(
    ' ',
  )

/** Markup of servers and people without anything that acts: texts, tables, pictures and links remain. */
export const sanitise = (markup: string): string =>
  purifier.sanitize(markup, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ['style', 'form', 'input', 'button', 'textarea', 'select', 'option', 'dialog', 'audio', 'video', 'map', 'area'],
    FORBID_ATTR: ['id', 'name', 'class', 'srcset', 'target'],
    // No other schemes, and no address that borrows the page's own.
    ALLOWED_URI_REGEXP: /^(?:https?:\/\/|\/(?!\/))/i,
    // Their values are no addresses: without this list they would have to look like one.
    ADD_URI_SAFE_ATTR: plainAttributes,
  })
