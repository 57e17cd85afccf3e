import { spawn } from 'node:child_process'
import { existsSync, mkdtempSync, rmSync } from 'node:fs'
import { createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Browser, type BrowserContext, chromium, type Page, type Route } from 'playwright-core'
import { findBrowser } from '../scripts/browser.mjs'

const freePort = () =>
  new Promise<number>(resolve => {
    const server = createServer().listen(0, () => {
      const { port } = server.address() as { port: number }
      server.close(() => resolve(port))
    })
  })

/** The page on top. Those below stay in the document. */
export const topOf = (page: Page) => page.locator('.page:not(.page-under)')
export const back = (page: Page) => topOf(page).getByRole('button', { name: '返回' }).click()
/** The next call of this name, which waits until it is told to go on. */
export const slowCall = (page: Page, name: string) => new Promise<Route>(resolve => void page.route(`**/${name}`, resolve, { times: 1 }))

/** Narrows the open list to a workflow and gives the number of its requests: among thousands, none can count on being near the top. */
export async function chooseWorkflow(page: Page, workflow: string) {
  const top = topOf(page)
  await top.locator('.van-dropdown-menu__item').first().click()
  const choice = top
    .getByRole('menu')
    .getByRole('button', { name: workflow })
    .filter({ has: page.getByText(workflow, { exact: true }) })
  const count = Number(await choice.locator('.van-cell__value').innerText())
  await choice.click()
  await top.locator('.paged-stale').waitFor({ state: 'detached' })
  return count
}

/** The built app with a stand-in back end of its own, and a browser in front of it. */
export class App {
  private constructor(
    readonly origin: string,
    private readonly server: ReturnType<typeof spawn>,
    private readonly browser: Browser,
    private readonly data: string,
  ) {
    server.stdout!.on('data', text => (this.output += text))
  }
  private output = ''

  static async start(): Promise<App> {
    if (!existsSync(join(process.env.DIST ?? 'dist', 'index.html'))) throw new Error('应用尚未构建，请先运行 npm run build')
    const port = await freePort()
    const data = mkdtempSync(join(tmpdir(), 'workbench-'))
    const env = { ...process.env, PORT: String(port), DATABASE: join(data, 'test.db'), TZ: 'Asia/Shanghai' }
    const server = spawn('node_modules/.bin/tsx', ['gateway/main.ts'], { env, stdio: ['ignore', 'pipe', 'inherit'] })
    await new Promise(resolve => server.stdout.once('data', resolve))
    const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--disable-gpu', '--disable-quic'] })
    return new App(`http://localhost:${port}`, server, browser, data)
  }

  /** A phone of its own: 390 by 844, with its own storage; whoever holds it has seen the first-use guides. */
  async phone(): Promise<BrowserContext> {
    const seen = {
      seeIndexGuide: true,
      seeMyGuide: true,
      seeEdgeGuide: true,
      seeAttenceGuide: true,
      seeAddToolGuide: true,
      seeSetTool: true,
    }
    return this.browser.newContext({
      storageState: {
        cookies: [],
        origins: [{ origin: this.origin, localStorage: [{ name: 'guideStates', value: JSON.stringify(seen) }] }],
      },
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      hasTouch: true,
      isMobile: true,
      locale: 'zh-CN',
      timezoneId: 'Asia/Shanghai',
      baseURL: this.origin,
    })
  }

  async signedIn(username = 'demo', phone?: BrowserContext): Promise<Page> {
    const page = await (phone ?? (await this.phone())).newPage()
    await page.goto('/')
    await page.getByPlaceholder('请输入用户名').fill(username)
    await page.getByPlaceholder('请输入密码').fill('demo1234')
    await page.getByRole('button', { name: '登录' }).click()
    await page.getByRole('navigation').getByText('首页').waitFor()
    return page
  }

  /** Orders a failure of the next calls. */
  async fail(failure: { kind?: string; name?: string; times?: number; milliseconds?: number }) {
    await fetch(`${this.origin}/failures`, { method: 'POST', body: JSON.stringify(failure) })
  }

  /** Text messages stand on the stand-in's console. */
  async smsCode(): Promise<string> {
    await new Promise(resolve => setTimeout(resolve, 100))
    return /.*验证码 (\d{6})/s.exec(this.output)![1]!
  }

  async stop() {
    await this.browser.close()
    this.server.kill()
    rmSync(this.data, { recursive: true, force: true, maxRetries: 3 })
  }
}
