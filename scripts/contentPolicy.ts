import type { Plugin } from 'vite'

/**
 * What the built app may load. Scripts are its own alone; pictures, files and the servers that it calls stand wherever the company keeps
 * them. On a phone the app itself comes from the scheme of its shell.
 */
const own = "'self' capacitor:"
const policy = {
  'default-src': own,
  'script-src': own,
  // Rich texts and the controls bring styles of their own.
  'style-src': `${own} 'unsafe-inline'`,
  'img-src': '* capacitor: data: blob:',
  'media-src': '* capacitor: data: blob:',
  'font-src': `${own} data:`,
  'connect-src': '* capacitor: data: blob:',
  // Company pages, and those of the stand-in.
  'frame-src': 'https: http://localhost:* http://127.0.0.1:*',
  'object-src': "'none'",
  'base-uri': "'none'",
}

/** Writes the policy into the built page. With hot reload there is none: Vite's own scripts stand in the page. */
export const contentPolicy = (): Plugin => ({
  name: 'content-policy',
  apply: 'build',
  enforce: 'pre',
  // The font of the controls' icons stands in their styles; this copy on the web is for browsers without its format.
  transform: (code, id) =>
    id.includes('vant/lib/index.css') ? code.replace(/,\s*url\(\/\/[^)]*\)\s*format\(["']woff["']\)/, '') : undefined,
  transformIndexHtml: () => [
    {
      tag: 'meta',
      attrs: {
        'http-equiv': 'Content-Security-Policy',
        content: Object.entries(policy)
          .map(([kind, places]) => `${kind} ${places}`)
          .join('; '),
      },
      injectTo: 'head-prepend',
    },
  ],
})
