import { readFileSync, writeFileSync } from 'node:fs'

/** Replaces what must be there: a project made from another template is not changed halfway. */
export function replace(text: string, place: RegExp, by: string): string {
  if (text.search(place) < 0) throw new Error(`工程模板中找不到 ${place}`)
  return text.replace(place, () => by)
}

export const change = (file: string, edit: (text: string) => string) => writeFileSync(file, edit(readFileSync(file, 'utf8')))
