import { cpSync, readFileSync, writeFileSync } from 'node:fs'

/** Replaces what must be there: a project made from another template is not changed halfway. */
export function replace(text: string, place: RegExp, by: string): string {
  if (text.search(place) < 0) throw new Error(`工程模板中找不到 ${place}`)
  return text.replace(place, () => by)
}

export const change = (file: string, edit: (text: string) => string) => writeFileSync(file, edit(readFileSync(file, 'utf8')))

/** Gives the projects a copy of a package of their own, with some of its files changed. */
export function copyChanged(modules: string, name: string, edits: Record<string, (text: string) => string>): void {
  cpSync(`node_modules/${name}`, `${modules}/${name}`, { recursive: true })
  for (const [file, edit] of Object.entries(edits)) change(`${modules}/${file}`, edit)
}
