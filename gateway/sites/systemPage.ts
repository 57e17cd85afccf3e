import { html } from 'hono/html'
import type { Settings } from '../../scripts/settings.mjs'
import type { Person } from '../call'
import { makeToken, readToken } from '../accounts/cipher'
import { editableTools } from '../tables/tools'
import { type Site, webPage } from './webPage'

const longestWait = 60_000
/** The company's other systems: tools without a page of the app. */
export const systemOf = (keyname: unknown) => editableTools.find(tool => tool.keyname === keyname && !tool.path)

/** The address that signs a user on to another system; nothing when there is no such system. */
export function signOnAddress(keyname: unknown, { objname }: Person, { app, gateway }: Settings): string | undefined {
  const proof = makeToken({ objname, until: Date.now() + longestWait }, gateway.bpmKey)
  return systemOf(keyname) && `${app.veltomoaPath}/system/${String(keyname)}?proof=${proof}`
}

/** What such an address shows here, where the systems themselves are missing. */
export function addSystems(app: Site, { gateway }: Settings) {
  app.get('/portal/system/:keyname', context => {
    const system = systemOf(context.req.param('keyname'))
    const { objname, until } = readToken(context.req.query('proof') ?? '', gateway.bpmKey)
    if (!system || !(Date.now() < until)) return context.text('登录已失效，请返回后重新打开', 403)
    return context.html(signedOnPage(system.name, objname))
  })
}

export const signedOnPage = (system: string, person: string) =>
  webPage(
    system,
    html`
      <body style="margin: 0; padding: 96px 32px; color: #1f2329; font: 16px/1.7 system-ui, sans-serif; text-align: center">
        <h1 style="font-size: 22px">${system}</h1>
        <p>${person}，您已登录。</p>
        <p style="color: #9aa0a8">演示环境没有连接这个系统。</p>
      </body>
    `,
  )
