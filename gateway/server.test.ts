// @vitest-environment node
import { constants, publicEncrypt } from 'node:crypto'
import { expect, test, vi } from 'vitest'
import { readSettings } from '../scripts/settings.mjs'
import dutyRecord from '../src/pages/flow/views/uf_leaderrecord'
import { Database } from './database'
import { makeBackend } from './direct'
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

test.each([
  ['http://localhost:8080/download/app', {}, 200],
  ['http://127.0.0.1/download/app', {}, 200],
  ['http://rebound.example/download/app', {}, 403],
  ['http://rebound.example/download/app', { HOST: '0.0.0.0' }, 200],
])('%s is answered where the server is opened to %j: %i', async (url, env, status) => {
  for (const [name, value] of Object.entries({ HOST: '', ...env })) vi.stubEnv(name, value)
  const db = new Database()
  expect((await makeServer(db, readSettings('8080')).app.request(url)).status).toBe(status)
  db.close()
  vi.unstubAllEnvs()
})

test('a page of the office portal shows a request to those who have to do with it', async () => {
  const settings = readSettings('8080')
  const { db, close } = makeBackend(dutyRecord)
  const key = `-----BEGIN PUBLIC KEY-----\n${settings.app.publicKey}\n-----END PUBLIC KEY-----`
  const proof = (id: string) => publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(id)).toString('base64')
  const { requestid, person } = db.get('select requestid, person from filedrequest')!
  const stranger = 'select id from humres where id <> ? and id not in (select operator from requeststep where requestid = ?)'
  const open = async (id: string) => {
    const query = new URLSearchParams({ humresId: proof(id), processId: requestid })
    return (await makeServer(db, settings).app.request(`/portal/x5/UI2/v_/portal/vlt-m/indexForUni2Task.w?${query}`)).status
  }
  expect([await open(person), await open(db.get(stranger, person, requestid)!.id)]).toEqual([200, 403])
  db.run('update requestbase set isdelete = 1 where id = ?', requestid)
  expect(await open(person)).toBe(200)
  close()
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
