import { existsSync, readFileSync } from 'node:fs'
import type { Line } from '../gateway/catalogue/filled'

/** Beside the settings, and like the source under version control: it holds the company's own work. */
export const namesFile = 'names.json'

/** What the company has written down so far. A file that can't be read ends the command, before anything is written over it. */
export function readNames(): Line[] {
  // Where it lay before.
  const file = [namesFile, 'data/names.json'].find(existsSync)
  if (!file) return []
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch (fault) {
    console.error(`${file} 不是有效的 JSON，未作改动：${(fault as Error).message}`)
    process.exit(1)
  }
}
