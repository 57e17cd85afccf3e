// @vitest-environment node
import { expect, it, vi } from 'vitest'
import { within } from '@/runtime/within'
import { multipart, phoneFetch } from './fetch'

/**
 * Mock factories run before the file's imports, so the function they use has to be hoisted too.
 */
const client = vi.hoisted(() => vi.fn())
vi.mock('@capacitor/core', () => ({ CapacitorHttp: { request: client } }))
const answer = (status: number, data: unknown) => client.mockResolvedValueOnce({ status, data, headers: {}, url: '' })

it.each([
  ['JSON, which the client has parsed', 200, { code: 200, data: [1.5] }, '{"code":200,"data":[1.5]}'],
  ['cipher text', 200, 'a1b2', 'a1b2'],
  ['a fault of the server', 500, { msg: 'stack' }, '{"msg":"stack"}'],
  ['nothing', 204, '', ''],
])('gives %s as text', async (_, status, data, text) => {
  answer(status, data)
  const reply = await phoneFetch('https://a.example/', { method: 'POST', headers: { 'content-type': 'application/json' }, body: '{"a":1}' })
  expect([reply.status, await reply.text()]).toEqual([status, text])
  expect(client.mock.lastCall![0]).toMatchObject({ method: 'POST', headers: { 'content-type': 'application/json' }, data: '{"a":1}' })
})

it('ends when the caller no longer waits, though the client goes on', async () => {
  // The client's promise never settles, so only the signal, after 10 ms, can end the call.
  client.mockReturnValueOnce(new Promise(() => {}))
  await expect(phoneFetch('https://a.example/', { signal: within(10) })).rejects.toMatchObject({ name: 'AbortError' })
})

it('writes forms that servers read', async () => {
  const form = new FormData()
  form.set('dir', '合同/2024\r\n')
  // Quotes would end the file name early in its header and are written as %22; the bytes include a
  // line break and 255, which a detour through text would damage.
  form.set('file', new File([new Uint8Array([0, 255, 13, 10])], '报价"单".pdf', { type: 'application/pdf' }))
  const { type, body } = multipart(form)
  // The platform's own parser reads the form back, with the boundary taken from the type.
  const read = await new Response(body, { headers: { 'content-type': type } }).formData()
  const file = read.get('file') as File
  expect([read.get('dir'), file.name, file.type]).toEqual(['合同/2024\r\n', '报价"单".pdf', 'application/pdf'])
  expect([...new Uint8Array(await file.arrayBuffer())]).toEqual([0, 255, 13, 10])
})
