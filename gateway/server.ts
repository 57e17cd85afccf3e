import { setTimeout as wait } from 'node:timers/promises'
import { getConnInfo } from '@hono/node-server/conninfo'
import { serveStatic } from '@hono/node-server/serve-static'
import { type Context, Hono } from 'hono'
import { compress } from 'hono/compress'
import { own } from '../src/utils/own'
import type { Settings } from '../scripts/settings.mjs'
import { type Call, Refusal } from './call'
import { decipher, encipher } from './accounts/cipher'
import type { Database } from './database'
import { endpoints, openEndpoints } from './endpoints'
import { Failures, kinds } from './failures'
import { addSites } from './sites'
import { findUser, NoSession, readEnvelope, Repeated } from './accounts/sessions'
import type { Site } from './sites/webPage'

const tokenCalls = ['getToken', 'getTokenTest', 'getTokenProd']

async function readBody(context: Context, name: string, dataKey: string) {
  if (context.req.method === 'GET') return context.req.query()
  if (context.req.header('content-type')?.startsWith('multipart/')) return context.req.parseBody({ all: true })
  const text = await context.req.text()
  return JSON.parse(tokenCalls.includes(name) ? decipher(text, dataKey) : text || '{}')
}

const ownName = /^(localhost|127\.0\.0\.1|\[::1\])$/
/** A program on this machine. A page in its browser calls from here too, but names its origin. */
const isOwnCaller = (context: Context) =>
  /^(::1$|(::ffff:)?127\.)/.test(getConnInfo(context).remote.address ?? '') && context.req.header('origin') === undefined

const builtApp = () =>
  serveStatic({
    root: process.env.DIST ?? './dist',
    onFound(path, context) {
      // What the build names by its content never changes; pictures hardly do.
      if (path.includes('/assets/')) context.header('cache-control', 'max-age=31536000, immutable')
      else if (path.includes('/static/')) context.header('cache-control', 'max-age=3600')
      // In the frame of another site, a tap there could approve something here.
      if (path.endsWith('.html')) context.header('content-security-policy', "frame-ancestors 'self'")
    },
  })

/** The stand-in back end and the built app on one origin. */
export function makeServer(db: Database, settings: Settings): { app: Site; failures: Failures } {
  const app: Site = new Hono()
  const failures = new Failures()
  const { dataAesKey } = settings.app.production

  // A foreign page may have its own name lead to this machine. Whoever opens the server to others has names for it that nobody knows here.
  if (!process.env.HOST)
    app.use((context, next) => (ownName.test(new URL(context.req.url).hostname) ? next() : Promise.resolve(context.text('', 403))))
  app.use(compress())
  app.all('/api/*', async context => {
    const name = context.req.path.split('/').at(-1)!
    const failure = failures.take(name)
    const drop = () => {
      context.env.incoming.socket.destroy()
      return context.body(null)
    }
    const reply = (body: object) => {
      const text = JSON.stringify(body)
      return tokenCalls.includes(name) ? context.text(encipher(text, dataAesKey)) : context.json(body)
    }
    if (failure?.kind === 'delay') await wait(failure.milliseconds ?? 2000)
    if (failure?.kind === '401') return context.json({ code: 401 }, 401)
    if (failure?.kind === 'elsewhere') return context.json({ code: 40120 }, 401)
    if (failure?.kind === '500') return context.json({ code: 500, msg: 'provoked' }, 500)
    if (failure?.kind === 'refuse') return reply({ code: 500, msg: '服务器拒绝了本次操作' })
    try {
      const envelope = readEnvelope(context.req.header('authorization'), settings)
      if (failure?.kind === 'dropBefore') return drop()
      const call = { db, settings, device: envelope.fingerprintDeviceId, token: envelope.token } as Call
      const open = own(openEndpoints, name)
      const endpoint = open ?? own(endpoints, name)
      if (!endpoint) return context.json({ code: 404, msg: name }, 404)
      if (!open) call.user = findUser(db, envelope)
      const data = await endpoint(await readBody(context, name, dataAesKey), call)
      return failure?.kind === 'dropAfter' ? drop() : reply({ code: 200, msg: '', data: data ?? null })
    } catch (fault) {
      if (fault instanceof Refusal)
        return reply({ code: fault.code, msg: fault.message, message: fault.message, data: null, ...fault.beside })
      if (fault instanceof Repeated) return context.json({ code: 409 }, 409)
      if (fault instanceof NoSession) return context.json({ code: fault.code }, 401)
      console.error(name, fault)
      return context.json({ code: 500, msg: String(fault) }, 500)
    }
  })

  app.post('/failures', async context => {
    if (!isOwnCaller(context)) return context.text('for programs on this machine only\n', 403)
    const failure = await context.req.json()
    if (!failure.kind) failures.clear()
    else if (kinds.includes(failure.kind)) failures.order(failure)
    else return context.text(`one of ${kinds.join(', ')}\n`, 400)
    return context.text('ok\n')
  })
  addSites(app, db, settings)
  // With hot reload the pages come from Vite.
  if (!process.env.PUBLIC_PORT) app.use('*', builtApp())
  return { app, failures }
}
