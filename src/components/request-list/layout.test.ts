// @vitest-environment node
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import supplierPay from '@/pages/flow/views/uf_supplier_pay'
import { findPlace } from './layout'

const server = vi.hoisted(() => ({ call: undefined as unknown as (path: string, body: object) => Promise<any> }))
vi.mock('@/utils/request', () => ({
  api: new Proxy({}, { get: (_, name) => name }),
  request: (path: string, body: object) => server.call(path, body),
}))

const table = 'uf_supplier_pay'
const backend = makeBackend(supplierPay)
afterAll(backend.close)
const [layoutid, other] = supplierPay.layoutids as [string, string]
const { requestid, currentnode, workflowid } = backend.sample(table, layoutid)
const elsewhere = backend.sample(table, other).currentnode
beforeEach(() => void (server.call = backend.as('demo').call))

const formpath = `/pages/flow/views/${table}/w_${workflowid}`
it.each([
  ['its own node', { currentnode, workflowid }],
  ['another node', { currentnode: elsewhere, workflowid }],
  ['no node', { currentnode: '', workflowid }],
])('a request that waits for the user opens at its node and with its layout when the address names %s', async (_, address) => {
  expect(await findPlace({ requestid, ...address })).toEqual({
    requestid,
    requestname: expect.stringMatching(/\S/),
    currentnode,
    layoutid,
    flowType: '1',
    formpath,
  })
})

it('whoever has no turn only reads, with the layout of a node where the request has been; an unanswered question is no answer', async () => {
  await server.call('submitWorkflow', { requestid, currentNode: currentnode, opinion: '' })
  expect(await findPlace({ requestid, currentnode, workflowid })).toMatchObject({ layoutid, flowType: '2' })
  expect(await findPlace({ requestid, currentnode: 'unknown', workflowid })).toBeUndefined()
  backend.trouble = endpoint => (endpoint === 'getApprovalTodoList' ? 'refuse' : undefined)
  await expect(findPlace({ requestid, currentnode, workflowid })).rejects.toThrow()
})
