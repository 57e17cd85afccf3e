// @vitest-environment node
import { expect, test } from 'vitest'
import { readSettings } from '../scripts/settings.mjs'
import { Database } from './database'
import { makeServer } from './server'

test.each([
  ['a program on this machine', '127.0.0.1', {}, true],
  ['the same over IPv6', '::1', {}, true],
  ['the same where the server listens everywhere', '::ffff:127.0.0.1', {}, true],
  ['another machine', '192.168.1.127', {}, false],
  ['a page in this machine’s browser', '127.0.0.1', { origin: 'https://elsewhere.example' }, false],
])('a failure is ordered by %s', async (_, remoteAddress, headers, taken) => {
  const db = new Database()
  const { app, failures } = makeServer(db, readSettings('8080'))
  const order = { method: 'POST', headers, body: '{"kind":"500"}' }
  const { status } = await app.request('/failures', order, { incoming: { socket: { remoteAddress } } })
  expect([status, !!failures.take('logout')]).toEqual([taken ? 200 : 403, taken])
  db.close()
})

test('the picture page stands where the settings lead, and shows an id as text', async () => {
  const db = new Database()
  const settings = readSettings('8080')
  const open = (imageid: string) =>
    makeServer(db, settings).app.request(`${settings.app.webOfficePath}/app/sale/showpicture.jsp?${new URLSearchParams({ imageid })}`)
  const page = await (await open('<b>1')).text()
  expect(page).toContain('<img src="data:image/png;base64,iVBOR')
  expect(page).toContain('&lt;b&gt;1')
  expect((await open('')).status).toBe(404)
  db.close()
})

test('the download server gives a file whose id comes as a parameter', async () => {
  const db = new Database()
  db.define('create table attach (id text, objname text, type text, content blob)')
  db.insert('attach', [{ id: 'a1', objname: '照片.png', type: 'image/png', content: Buffer.from('photo') }])
  const settings = readSettings('8080')
  const open = (id: string) =>
    makeServer(db, settings).app.request(`/download/ServiceAction/com.veltom.document.file.FileDownload?attachid=${id}`)
  expect(await (await open('a1')).text()).toBe('photo')
  expect((await open('a2')).status).toBe(404)
  db.close()
})
