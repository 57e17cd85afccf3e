import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import type { Line } from '../gateway/catalogue/filled'

/** Beside the settings, and like the source under version control: it holds the company's own work. */
export const namesFile = 'names.json'

/** Fails for a line that lacks what tells its name from others: a run would lose it. */
export function parseNames(text: string): Line[] {
  // Some editors begin a file with a mark that is no JSON.
  const json = text.replace(/^\uFEFF/, '')
  try {
    const lines: Line[] = JSON.parse(json)
    const wrong = lines.find(line => [line.form, line.what, line.app, line.company].some(value => typeof value !== 'string'))
    if (wrong) throw new Error(`缺少 form、what、app 或 company：${JSON.stringify(wrong)}`)
    return lines
  } catch (fault) {
    const { message } = fault as Error
    const place = /position (\d+)/.exec(message)
    throw new Error(place ? `第 ${json.slice(0, Number(place[1])).split('\n').length} 行：${message}` : message, { cause: fault })
  }
}

/** What the company has written down so far. A file that can't be read ends the command, before anything is written over it. */
export function readNames(): Line[] {
  // Where it lay before.
  const file = [namesFile, 'data/names.json'].find(existsSync)
  if (!file) return []
  try {
    return parseNames(readFileSync(file, 'utf8'))
  } catch (fault) {
    console.error(`${file} 有误，未作改动：${(fault as Error).message}`)
    process.exit(1)
  }
}

/** Puts the file in place whole, so that a run that is broken off leaves the one before. */
export function writeNames(text: string) {
  const unfinished = `${namesFile}.${process.pid}`
  writeFileSync(unfinished, text)
  renameSync(unfinished, namesFile)
}
