import { existsSync, readdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

/** The modules of a folder by their names: `uf_x.ts` or `uf_x/index.ts`. One that doesn't load is reported and left out. */
export async function modulesOf<Module>(folder: string): Promise<Map<string, Module>> {
  const path = fileURLToPath(new URL(folder, import.meta.url))
  const modules = new Map<string, Module>()
  const load = async (entry: string) => {
    const name = entry.replace(/\.ts$/, '')
    const file = name === entry ? `${path}/${name}/index.ts` : `${path}/${entry}`
    if (!/^\w+$/.test(name) || !existsSync(file)) return
    try {
      modules.set(name, await import(/* @vite-ignore */ file))
    } catch (fault) {
      console.error(`${file} 无法加载`, fault)
    }
  }
  const entries = readdirSync(path)
  await Promise.all(entries.map(load))
  // In the folder's order, whichever came first.
  return new Map([...modules].toSorted(([a], [b]) => (a < b ? -1 : 1)))
}
