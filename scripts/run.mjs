import { spawn, spawnSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'
import { findBrowser } from './browser.mjs'

process.chdir(`${import.meta.dirname}/..`)
process.env.TZ = 'Asia/Shanghai'
const bin = name => `node_modules/.bin/${name}`

function run(command, ...words) {
  const { status } = spawnSync(command, words, { stdio: 'inherit' })
  // None when the command was killed.
  if (status !== 0) process.exit(status ?? 1)
}

/** Installs the packages when they are missing or older than the list of them. */
function install() {
  const installed = 'node_modules/.package-lock.json'
  if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs)
    run('npm', 'ci', '--no-audit', '--no-fund')
}

/** Serves until one of the servers ends or the user has had enough. */
function serve(...servers) {
  const stop = () => servers.forEach(server => server.kill())
  for (const server of servers)
    server.on('exit', code => {
      process.exitCode ||= code ?? 0
      stop()
    })
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop)
}

/** The browser journeys need Chromium and a Chinese font. */
function installBrowser() {
  if (findBrowser()) return true
  if (spawnSync('which', ['apt-get']).status === 0 && process.getuid?.() === 0) {
    run('apt-get', 'update', '-q')
    run('apt-get', 'install', '-q', '-y', 'chromium', 'fonts-noto-cjk')
    return true
  }
  console.log('请先安装 Chromium（例如 apt-get install chromium fonts-noto-cjk），或用 CHROMIUM 指明它的路径')
  return false
}

const jobs = {
  start() {
    // A second one beside the first must not build over its pages.
    if (process.env.PORT) process.env.DIST ??= `data/dist-${process.env.PORT}`
    run(bin('vite'), 'build', '--logLevel', 'warn')
    serve(spawn(bin('tsx'), ['gateway/main.ts'], { stdio: 'inherit' }))
  },
  /** The same with hot reload: the pages come from Vite, the calls go on to the stand-in. */
  dev() {
    const port = process.env.PORT ?? '8080'
    const gateway = String(Number(port) + 1)
    serve(
      // What is loaded is watched by itself; this notices new files.
      spawn(bin('tsx'), ['watch', '--include', 'src/pages/flow/views/*/{index,*.server}.ts', 'gateway/main.ts'], {
        stdio: 'inherit',
        env: { ...process.env, PORT: gateway, PUBLIC_PORT: port },
      }),
      spawn(bin('vite'), ['--port', port, '--strictPort'], {
        stdio: 'inherit',
        env: { ...process.env, GATEWAY: `http://localhost:${gateway}` },
      }),
    )
  },
  test() {
    run(bin('oxfmt'), '--check')
    run(bin('oxlint'), '--type-aware', '--quiet')
    run(bin('vue-tsc'), '--noEmit')
    run(bin('vitest'), 'run')
    run(bin('vite'), 'build', '--logLevel', 'warn')
    if (!installBrowser()) process.exit(1)
    run(bin('vitest'), 'run', '--config', 'e2e/vitest.config.ts')
  },
  /** The app for a company's web server. */
  build: () => run(bin('vite'), 'build'),
  check: () => run(process.execPath, 'scripts/check.mjs', ...words),
  look() {
    if (!installBrowser()) process.exit(1)
    run(bin('tsx'), 'e2e/look.ts', ...words)
  },
  /** The projects for Android and iOS, in the folder `phone`. */
  phone() {
    run(bin('vite'), 'build', '--logLevel', 'warn')
    run(bin('tsx'), 'scripts/phone/make.ts')
  },
  unknown: () => run(bin('tsx'), 'scripts/unknown.ts'),
  catalogue: () => run(bin('tsx'), 'scripts/catalogue.ts'),
  bench() {
    run(bin('vite'), 'build', '--logLevel', 'warn')
    if (!installBrowser()) process.exit(1)
    run(bin('tsx'), 'e2e/bench.ts')
  },
}

const [, , job, ...words] = process.argv
install()
jobs[job]()
