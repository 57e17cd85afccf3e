/*
 * Starts the app, measures it part by part and prints one line for each figure. The sign-in page,
 * the lists and the map are measured in the built app, while the forms run in a small page that is
 * built and served here. A limit given to a line is only printed beside the figure; exceeding it
 * fails nothing. The parts run one after another, and the app is stopped even when one of them
 * throws.
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import { tmpdir } from 'node:os'
import { extname, join } from 'node:path'
import { build } from 'vite'
import { App } from './app'
import { roundTrips, scrolling, todoList } from './bench/lists'
import { quantile } from './bench/quantile'
import { watchScripts } from './bench/scripts'
import { storeMap } from './bench/storeMap'

/* Prints how quick the app is. Each figure is the median of several runs. */
const line = (what: string, value: number, unit: string, most?: number) =>
  console.log(`${value.toFixed(1).padStart(8)} ${unit.padEnd(4)}${what}${most ? `（至多 ${most}）` : ''}`)

async function signInPage(app: App) {
  const phone = await app.phone()
  const page = await phone.newPage()
  const scripts = watchScripts(page)
  const starts: number[] = []
  // The scripts are gathered by path over all five loads and taken once at the end, so repeated
  // loads don't add to their size.
  for (let run = 0; run < 5; run++) {
    const start = performance.now()
    await page.goto('/')
    await page.getByPlaceholder('请输入用户名').waitFor()
    starts.push(performance.now() - start)
  }
  line('登录页脚本（压缩后）', scripts.take(), 'KB', 106)
  line('启动到登录页', quantile(starts), 'ms')
  await phone.close()
}

async function forms(app: App) {
  const dist = mkdtempSync(join(tmpdir(), 'bench-'))
  await build({ root: 'e2e/bench', configFile: 'vite.config.ts', logLevel: 'error', build: { outDir: dist, emptyOutDir: true } })
  const types: Record<string, string> = { '.js': 'text/javascript', '.css': 'text/css', '.html': 'text/html' }
  const server = createServer(({ url = '/' }, response) => {
    const path = url === '/' ? '/index.html' : url
    // The address is used as a path without further parsing, so only plain file names are found.
    if (!existsSync(join(dist, path))) return response.writeHead(404).end()
    response.setHeader('content-type', types[extname(path)] ?? 'application/octet-stream')
    response.end(readFileSync(join(dist, path)))
  }).listen(0)
  const { port } = server.address() as { port: number }
  const page = await (await app.phone()).newPage()
  // Faults inside the page would otherwise stay unseen in the terminal.
  page.on('pageerror', fault => console.error(fault))
  await page.goto(`http://localhost:${port}/`)
  for (const rows of [20, 200]) {
    const runs: Record<string, number>[] = []
    // The text is run in the page, where measure is a global function, and its promise is awaited.
    // Runs follow one another, so they don't compete for the processor.
    for (let run = 0; run < 5; run++) runs.push(await page.evaluate(`measure(${rows})`))
    // Each figure has its own median, so the four may stem from different runs.
    const median = (figure: string) => quantile(runs.map(run => run[figure]!))
    line(`表单 100 字段、${rows} 行 × 10 列：首屏`, median('show'), 'ms', 50)
    line('同上：画完最后一行', median('whole'), 'ms')
    line('同上：一次按键的脚本', median('keystroke'), 'ms', 8)
    line('同上：从按键到下一帧', median('frame'), 'ms', 33)
  }
  server.close()
}

const app = await App.start()
try {
  console.log(`${readdirSync('dist/assets').filter(file => file.endsWith('.js')).length} 个脚本文件，按需加载`)
  await signInPage(app)
  await forms(app)
  const todo = await todoList(app)
  line('打开第一个表单增加的脚本（压缩后）', todo.forms[0]!, 'KB')
  line('同上：再打开另一个', todo.forms[1]!, 'KB')
  line('待办列表（全部示例）：首屏', todo.list, 'ms', 200)
  line('同上：流程筛选', todo.filter, 'ms', 200)
  line('1000 条待办滚动：两帧之间', await scrolling(app, 1000), 'ms', 17)
  line('从点按到填好的表单：往返', await roundTrips(app), '次', 2)
  const map = await storeMap(app)
  line('客户地图的脚本（压缩后，含图表）', map.kilobytes, 'KB')
  line(`拖动 ${map.markers} 个标记的地图：帧率`, map.rate, 'fps')
  line('同上：两帧之间', map.slow, 'ms', 17)
} finally {
  await app.stop()
}
