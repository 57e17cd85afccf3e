import vue from '@vitejs/plugin-vue'
import type { ProxyOptions } from 'vite'
import { defineConfig } from 'vitest/config'
import { contentPolicy } from './scripts/contentPolicy.ts'
import { formPlugin } from './scripts/formPlugin.ts'
import { chosenForms } from './scripts/forms.mjs'
import { scriptFetch, withItself } from './scripts/scriptFetch.ts'
import { readSettings } from './scripts/settings.mjs'
import { untilBack } from './scripts/untilBack.ts'

const { development: _, production, ...common } = readSettings().app

/** What the stand-in back end serves beside the app. */
const served = ['/api', '/download', '/oss', '/portal', '/bpm', '/map', '/failures']

const target = process.env.GATEWAY ?? 'http://localhost:8081'
const gateway: ProxyOptions = { target, changeOrigin: true, bypass: call => untilBack(target, call) }

/** What lies in the project's folder and is nobody's to load, beside what Vite keeps back by itself. */
const secrets = ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', 'settings.json', 'google-services.json', `${import.meta.dirname}/data/**`]

const views = 'src/pages/flow/views'
/** The tests of the chosen forms' folders, and those that go through all that are loaded. */
const formTests = (folders: string[]) => [...folders.map(folder => `${views}/${folder}/**/*.test.ts`), `${views}/*.test.ts`]

export default defineConfig({
  // A company may serve the app below a path.
  base: './',
  plugins: [vue(), contentPolicy(), scriptFetch(), !process.env.VITEST && formPlugin()],
  resolve: { alias: { '@': `${import.meta.dirname}/src`, '@gateway': `${import.meta.dirname}/gateway` } },
  define: { __APP_CONFIG__: { ...production, ...common } },
  server: {
    proxy: Object.fromEntries(served.map(path => [path, gateway])),
    fs: { deny: secrets },
  },
  build: {
    outDir: process.env.DIST,
    emptyOutDir: true,
    target: ['chrome88', 'safari14.1'],
    chunkSizeWarningLimit: 800,
    modulePreload: { resolveDependencies: withItself },
  },
  test: {
    env: { TZ: 'Asia/Shanghai' },
    silent: 'passed-only',
    // A test that makes a stand-in takes a second, and many of them on a busy machine.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    projects: [
      {
        extends: true,
        test: {
          name: 'app',
          // Loading hundreds of forms would take longer than these tests do.
          env: { FORMS: 'none' },
          environment: 'happy-dom',
          include: ['{src,gateway,scripts}/**/*.test.ts'],
          exclude: [`${views}/**`],
          setupFiles: ['scripts/endTimers.ts', 'scripts/waitLonger.ts'],
        },
      },
      // Hundreds of small files without a screen: they share their workers, and so load the engine once.
      { extends: true, test: { name: 'forms', isolate: false, include: formTests(chosenForms().length ? chosenForms() : ['*']) } },
    ],
  },
})
