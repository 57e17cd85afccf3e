import { html, raw } from 'hono/html'
import type { Settings } from '../../scripts/settings.mjs'
import { formatDate } from '../../src/utils/dates'
import { type Person, Refusal } from '../call'
import { makeToken, newId } from '../accounts/cipher'
import type { Database } from '../database'
import { qrCode } from './qrcode'
import { type Site, webPage } from './webPage'

/*
 * Another system of the company on a desktop screen: it shows a code, the phone confirms it, and then it leads into the app by single sign-on.
 * The code is for everybody to see; what it opened belongs to the browser that holds the ticket.
 */
interface Attempt {
  deviceId: string
  tempToken: string
  code: string
  until: number
  person?: Person
}
const life = 2 * 60_000
const attempts = new Map<string, Attempt>()

export function newAttempt(code: string) {
  const ticket = newId()
  const attempt: Attempt = { deviceId: newId().slice(16), tempToken: newId().slice(16), code, until: Date.now() + life }
  attempts.set(ticket, attempt)
  for (const [old, { until }] of attempts) if (until < Date.now() - life) attempts.delete(old)
  return { ticket, attempt }
}

/** The phone's user vouches for the sign-in behind a code; he may say so again when he got no answer. */
export function confirmLogin({ deviceId, tempToken, code }: Partial<Attempt>, person: Person) {
  const attempt = [...attempts.values()].find(one => one.tempToken === tempToken && one.deviceId === deviceId && one.code === code)
  if (!attempt || (attempt.person ?? person).id !== person.id || attempt.until < Date.now())
    throw new Refusal('登录二维码已失效，请重新扫码')
  attempt.person = person
}

/** A session that this system opens for its user; it belongs to the first device that shows it. */
function ssoLink(db: Database, { app }: Settings, person: Person) {
  const token = newId()
  db.insert('session', [{ token, person: person.id, device: '' }])
  const secret = makeToken({ token }, app.production.ssoAesKey)
  const query = new URLSearchParams({ ssoToken: Buffer.from(secret).toString('base64'), pageType: 'home', loginType: 'pc' })
  return `/#/pages/login/ssoLogin?${query}`
}

export function addQrLogin(app: Site, db: Database, settings: Settings) {
  app.get('/portal/login', context => {
    const { ticket, attempt } = newAttempt('crm')
    const { until, deviceId, tempToken, code } = attempt
    const query = new URLSearchParams({ deviceId, tempToken, code, expireAt: formatDate(until, 'yyyy-MM-dd hh:mm:ss') })
    return context.html(page(ticket, `${new URL(context.req.url).origin}/#/pages/login/scanCodeLogin?${query}`))
  })
  app.get('/portal/login/:ticket', context => {
    const attempt = attempts.get(context.req.param('ticket'))
    return context.json({ name: attempt?.person?.objname, expired: !attempt || attempt.until < Date.now() })
  })
  app.get('/portal/login/:ticket/app', context => {
    const person = attempts.get(context.req.param('ticket'))?.person
    return context.redirect(person ? ssoLink(db, settings, person) : '/portal/login')
  })
}

const page = (ticket: string, link: string) =>
  webPage(
    '客户管理系统',
    html`
      <style>
        body {
          display: grid;
          place-content: center;
          min-height: 90vh;
          background: #f5f6f7;
          color: #1f2329;
          font: 16px/1.6 sans-serif;
          text-align: center;
        }
        main {
          padding: 32px 48px;
          border-radius: 12px;
          background: #fff;
        }
        a {
          color: #009438;
        }
      </style>
      <main>
        <h2>客户管理系统</h2>
        ${raw(qrCode(link))}
        <p id="state">请用手机扫码，或<a href="${link}" target="_blank">在此确认</a></p>
      </main>
      <script>
        const state = document.querySelector('#state')
        const timer = setInterval(async () => {
          const { name, expired } = await (await fetch('/portal/login/${ticket}')).json()
          if (!name && !expired) return
          clearInterval(timer)
          state.textContent = name ? name + '，您已登录。' : '二维码已失效。'
          const next = document.createElement('a')
          next.href = name ? '/portal/login/${ticket}/app' : '/portal/login'
          next.textContent = name ? '进入移动协同办公' : '刷新'
          state.append(next)
        }, 1000)
      </script>
    `,
  )
