import { existsSync, readdirSync } from 'node:fs'
import { resolve } from 'node:path'
import { formFolders, views } from '../scripts/forms.mjs'

/** Files by the names that they stand for. */
type Files = Map<string, string>

/** The file of this name in each form's folder that has one, by the form's table. */
export const formFiles = (file: string): Files =>
  new Map(
    formFolders()
      .map(name => [name, `${views}/${name}/${file}`] as const)
      .filter(([, path]) => existsSync(path)),
  )

/** The modules of a folder of the stand-in, by their names. */
export function filesIn(folder: string): Files {
  const path = resolve(import.meta.dirname, folder)
  const files = readdirSync(path).filter(file => /^\w+\.ts$/.test(file))
  return new Map(files.toSorted().map(file => [file.slice(0, -3), `${path}/${file}`]))
}

/** What is wrong in the folders. The stand-in tells it and serves the rest; the tests fail on it. */
export const faults = new Set<string>()
export function reportFault(text: string) {
  if (!faults.has(text)) console.error(text)
  faults.add(text)
}

/** Loads files, and keeps their order. One that doesn't load is reported and left out. */
export async function modulesOf<Module>(files: Files): Promise<Map<string, Module>> {
  const load = async ([name, file]: [string, string]): Promise<[string, Module][]> => {
    try {
      return [[name, await import(/* @vite-ignore */ file)]]
    } catch (fault) {
      reportFault(`${file} 无法加载：${(fault as Error).stack}`)
      return []
    }
  }
  return new Map((await Promise.all([...files].map(load))).flat())
}
