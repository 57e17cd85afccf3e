/*
 * Compares the calls written down in the gateway's documentation with those the app really makes.
 * The written calls are read when the module loads. The test then signs in, opens the request that
 * the last written call names and submits it, while a route records each call and its answer in
 * readable form. In the end both sides must have the same call names, and each written call must
 * fit a recorded one.
 */
import { readFileSync } from 'node:fs'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { decipher } from '../gateway/accounts/cipher'
import { readSettings } from '../scripts/settings.mjs'
import { App, topOf } from './app'

/* The worked example of docs/gateway.md is what the app sends and the stand-in answers. */

let app: App
beforeAll(async () => {
  // Has to be set before the start, which hands a copy of the environment to the gateway.
  process.env.FORMS = 'uf_leaderrecord'
  app = await App.start()
})
afterAll(() => app?.stop())

interface Call {
  name: string
  body: any
  data: any
}
const page = readFileSync(new URL('../docs/gateway.md', import.meta.url), 'utf8')
/**
 * A call is a line with > and its name and body, then < and the reply, up to an empty line or the
 * end of the code block. Bodies and replies may span several lines.
 */
const written: Call[] = [...page.matchAll(/^> (\w+(?: GET)?) (.*?)\n< (.*?)\n(?=\n|```)/gms)].map(([, name, body, data]) => ({
  name: name!,
  body: JSON.parse(body!),
  data: JSON.parse(data!),
}))

/** Ids, flags and paths are the same each day; words, dates and counts are not. Only a reply may hold more than is shown. */
function fits(shown: any, real: any, whole: boolean): boolean {
  // Each entry shown must fit some real one; order and further entries don't count.
  if (Array.isArray(shown)) return Array.isArray(real) && shown.every(entry => real.some(other => fits(entry, other, whole)))
  if (shown && typeof shown === 'object') {
    if (!real || (whole && Object.keys(real).some(key => !(key in shown)))) return false
    return Object.keys(shown).every(key => fits(shown[key], real[key], whole))
  }
  // For numbers, and for texts with an ellipsis, Chinese characters or a leading 2026, only the
  // type has to agree. So 3 fits 7, but "15" doesn't fit "16".
  const varies = typeof shown === 'number' || /[…\p{Script=Han}]|^\D*2026/u.test(shown)
  return varies ? typeof real === typeof shown : real === shown
}

test('the example holds every call from signing in to submitting, with its body and reply', async () => {
  const { dataAesKey } = readSettings().app.production
  // Text made only of hex digits is deciphered first; anything else is read as JSON directly.
  const read = (text: string) => JSON.parse(/^[0-9a-f]+$/.test(text) ? decipher(text, dataAesKey) : text)
  const made: Call[] = []
  const phone = await app.phone()
  // Set on the context before a page exists, so that the calls of signing in are recorded too.
  await phone.route('**/api/**', async route => {
    const request = route.request()
    const response = await route.fetch()
    const name = new URL(request.url()).pathname.split('/').at(-1) + (request.method() === 'GET' ? ' GET' : '')
    made.push({ name, body: read(request.postData() ?? '{}'), data: read(await response.text()).data })
    await route.fulfill({ response })
  })
  const screen = await app.signedIn('demo', phone)
  const top = topOf(screen)
  await top.getByText('待办事项').first().click()
  await top.locator('.flow-item').first().waitFor()
  // The last written call tells which request to open. Its place in the recorded list answer is
  // its place on screen.
  const { requestid } = written.at(-1)!.body
  const cards: { requestid: string }[] = made.find(({ name }) => name === 'getApprovalTodoList')!.data
  await top
    .locator('.flow-item')
    .nth(cards.findIndex(card => card.requestid === requestid))
    .click()
  await top.getByRole('button', { name: '工厂' }).click()
  await screen.getByText('上海工厂').click()
  await top.getByRole('tab', { name: '审批' }).click()
  await top.getByRole('button', { name: '提交', exact: true }).click()
  await screen.getByText('提交完成！').waitFor()

  const names = (calls: Call[]) => new Set(calls.map(({ name }) => name))
  // The sets must agree both ways: a call missing from the document fails as much as one the app
  // no longer makes. Polling allows for calls still under way.
  await expect.poll(() => names(made)).toEqual(names(written))
  await phone.unrouteAll({ behavior: 'wait' })
  for (const { name, body, data } of written) {
    const calls = made.filter(call => call.name === name)
    // A body may hold no key that the document lacks, whereas a reply may.
    const found = calls.some(call => fits(body, call.body, true) && fits(data, call.data, false))
    expect(found, JSON.stringify(calls[0])).toBe(true)
  }
})
