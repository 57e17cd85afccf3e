import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Page } from 'playwright-core'

/** Counts the scripts that a page loads. */
export function watchScripts(page: Page) {
  const paths = new Set<string>()
  page.on('response', response => void (response.url().endsWith('.js') && paths.add(new URL(response.url()).pathname)))
  return {
    /** Their compressed size in KB, since the last time. */
    take() {
      const size = [...paths].reduce((sum, path) => sum + gzipSync(readFileSync(join('dist', path))).length, 0)
      paths.clear()
      return size / 1024
    },
  }
}
