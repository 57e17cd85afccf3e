import type { Plugin } from 'vite'

/** Vite names none where a script needs no other. */
export const withItself = (file: string, needed: string[], { hostType }: { hostType: 'html' | 'js' }) =>
  hostType === 'html' || needed.includes(file) ? needed : [file, ...needed]

/** Vite's own function, which has links ask for the files of an import. */
const own = 'export const __vitePreload = function preload(baseModule, deps, importerUrl) {'

/** In the built app `fetchFirst` asks for the files of an import. Vite only puts the styles into the page. */
export function scriptFetch(): Plugin {
  let done = false
  return {
    name: 'script-fetch',
    apply: 'build',
    transform: {
      filter: { id: /vite\/preload-helper/ },
      handler(code) {
        if (!code.includes(own) || !code.includes('const assetsURL =')) this.error('Vite loads scripts otherwise than before')
        done = true
        return `import { fetchFirst } from '@/runtime/scripts'
${code.replace(own, own.replace('export const __vitePreload', 'const addStyles'))}
export const __vitePreload = async (load, files = [], importer) => {
  await fetchFirst(files.map(file => assetsURL(file, importer)))
  return addStyles(load, files.filter(file => file.endsWith('.css')), importer)
}`
      },
    },
    buildEnd(fault) {
      if (!fault && !done) this.error('Vite loads scripts otherwise than before')
    },
  }
}
