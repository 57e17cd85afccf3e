import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vitest/config'
import { readSettings } from './scripts/settings.mjs'

const { development: _, production, ...common } = readSettings().app

/** What the stand-in back end serves beside the app. */
const served = ['/api', '/download', '/oss', '/portal', '/bpm', '/failures']

export default defineConfig({
  plugins: [vue()],
  resolve: { alias: { '@': new URL('./src', import.meta.url).pathname, '@gateway': new URL('./gateway', import.meta.url).pathname } },
  define: { __APP_CONFIG__: { ...production, ...common } },
  server: { proxy: Object.fromEntries(served.map(path => [path, process.env.GATEWAY ?? 'http://localhost:8081'])) },
  build: { target: 'es2022', chunkSizeWarningLimit: 800 },
  test: {
    env: { TZ: 'Asia/Shanghai' },
    environment: 'happy-dom',
    silent: 'passed-only',
    include: ['src/**/*.test.ts', 'gateway/**/*.test.ts', 'scripts/**/*.test.ts'],
  },
})
