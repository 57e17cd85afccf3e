// @vitest-environment node
import { spawnSync } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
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

test.each(['check', 'look', 'build'])('npm run %s first installs what is missing', name => {
  const home = mkdtempSync(join(tmpdir(), 'run-'))
  onTestFinished(() => rmSync(home, { recursive: true }))
  cpSync('scripts', join(home, 'scripts'), { recursive: true })
  writeFileSync(join(home, 'package-lock.json'), '{}')
  // An npm that installs nothing, and says so.
  writeFileSync(join(home, 'npm'), '#!/bin/sh\necho "npm $1"; exit 1', { mode: 0o755 })
  const { scripts } = JSON.parse(readFileSync('package.json', 'utf8'))
  const env = { ...process.env, PATH: `${home}:${process.env.PATH}` }
  const { stdout, status } = spawnSync('sh', ['-c', scripts[name]], { cwd: home, env, encoding: 'utf8' })
  expect([stdout, status]).toEqual(['npm ci\n', 1])
})
