// @vitest-environment node
import { spawnSync } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'

test('a command runs from a folder whose path holds a blank and a Chinese character', () => {
  const above = mkdtempSync(join(tmpdir(), 'run-'))
  onTestFinished(() => rmSync(above, { recursive: true }))
  const home = join(above, '我的 项目')
  cpSync('scripts', join(home, 'scripts'), { recursive: true })
  mkdirSync(join(home, 'node_modules/.bin'), { recursive: true })
  for (const file of ['package-lock.json', 'node_modules/.package-lock.json']) writeFileSync(join(home, file), '{}')
  writeFileSync(join(home, 'node_modules/.bin/tsx'), '#!/bin/sh\necho "runs $1"', { mode: 0o755 })
  const { stdout } = spawnSync(process.execPath, [join(home, 'scripts/run.mjs'), 'catalogue'], { encoding: 'utf8' })
  expect(stdout).toBe('runs scripts/catalogue.ts\n')
})
