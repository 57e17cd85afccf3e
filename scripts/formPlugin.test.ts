// @vitest-environment node
import { mkdtempSync, realpathSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build } from 'vite'
import { expect, onTestFinished, test } from 'vitest'
import { formPlugin } from './formPlugin'

/**
 * Builds a throwaway project with one server file and the given form. Only the plugin under test
 * takes part, since `configFile: false` keeps the project's own settings out, and the result isn't
 * written to disk.
 */
function buildWith(form: string) {
  const root = realpathSync(mkdtempSync(join(tmpdir(), 'form-')))
  onTestFinished(() => rmSync(root, { recursive: true }))
  writeFileSync(join(root, 'lookups.server.ts'), "export const payee = 'select 1'")
  writeFileSync(join(root, 'index.ts'), form)
  const rolldownOptions = { input: join(root, 'index.ts') }
  return build({ root, configFile: false, logLevel: 'silent', plugins: [formPlugin()], build: { write: false, rolldownOptions } })
}

test("a form may import the types of the server's files, and nothing else of them", async () => {
  // A type import is erased before bundling, so the plugin's `load` never sees the server file.
  await buildWith("import type * as lookups from './lookups.server'; console.log('' as keyof typeof lookups)")
  // Static and dynamic imports both make the bundler load it, and that ends the build.
  for (const form of ["import { payee } from './lookups.server'; console.log(payee)", "void import('./lookups.server')"])
    await expect(buildWith(form)).rejects.toThrow('lookups.server.ts would reach the phone')
})
