import { relative } from 'node:path'
import type { Plugin } from 'vite'
import { chosenForms } from './forms.mjs'

const isForServer = (path: string) => /\.server\.ts(\?|$)/.test(path) || path.startsWith('gateway/')

/** Keeps the server's side of the form folders off the phone, and with `FORMS` the folders that were not chosen. */
export function formPlugin(): Plugin {
  let root = ''
  return {
    name: 'forms',
    enforce: 'pre',
    configResolved: config => void (root = config.root),
    load(id) {
      const path = relative(root, id)
      if (!isForServer(path)) return
      this.error(`${path} would reach the phone: only its types may be imported (import type)`)
    },
    transform(code, id) {
      const chosen = chosenForms()
      if (!chosen.length || !id.endsWith('/pages/flow/forms.ts')) return
      const narrowed = (_: string, file: string) => JSON.stringify(chosen.map(name => `./views/${name}/${file}`))
      return { code: code.replaceAll(/'\.\/views\/\*\/([^']+)'/g, narrowed), map: null }
    },
  }
}
