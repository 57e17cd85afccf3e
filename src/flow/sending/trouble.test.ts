import { expect, it, vi } from 'vitest'
import { defineForm, field } from '..'
import { openLayout, silence } from '../testing'

const ask = ({ find }: any) => find.answer()
const form = defineForm('uf_trial', {
  title: field.text('标题'),
  other: field.text('其他'),
  attach: field.files('附件'),
  take: field.button('取标题'),
  uf_line: field.table('明细', { price: field.number('单价') }),
}).workflow('trial', '试验', {
  check: { edit: ['title!'], submitBefore: async page => void (await page.confirm('确定?'), await ask(page)) },
  lines: { edit: ['uf_line'], remove: ['uf_line'] },
  prices: { edit: ['uf_line.price!'] },
  button: { edit: ['title', 'attach'], buttonFn: { take: async page => void (await ask(page), (page.formData.title = '取来')) } },
})
const stored = { title: '原有', other: '原有', attach: 'a,b' }

/** A look-up that says nothing until told what it answers. */
function open(layoutid: string, script: Parameters<typeof openLayout>[2] = {}) {
  const answers: ((how?: unknown) => void)[] = []
  const answer = () => new Promise((resolve, reject) => answers.push(fault => (fault ? reject(fault as Error) : resolve([]))))
  const next = (fault?: unknown) => vi.waitUntil(() => answers.shift()).then(answering => answering(fault))
  return { next, opening: openLayout(form, layoutid, { main: stored, lookups: { answer }, ...script }) }
}

it('keeps what the approver wrote after the form had to be loaded again', async () => {
  const getBusinessInfo = vi.fn<() => unknown>(() => ({ uf_trial: [{ id: 'main', ...stored }] })).mockRejectedValueOnce(silence)
  const { page, edit, submit, formData } = await open('button', { endpoints: { getBusinessInfo } }).opening
  expect(page.status).toBe('failed')
  await page.load()
  await edit({ title: '改过' })
  expect([await submit(), formData.title]).toEqual([true, '改过'])
})

it('asks once in each attempt, and saves nothing that changed after it was checked', async () => {
  const { next, opening } = open('check')
  const { edit, submit, said, saved } = await opening
  void next(silence)
  expect(await submit()).toBe(false)
  const late = submit()
  await vi.waitUntil(() => said.length === 2)
  await edit({ title: '' })
  void next()
  expect([await late, saved, said]).toEqual([false, [], ['确定?', '确定?', '表单数据已更新，请核对后再提交']])
})

it('shows what a button brings before it is submitted', async () => {
  const { next, opening } = open('button')
  const { page, submit, saved } = await opening
  const pressed = page.press('take')
  const early = submit()
  void next()
  expect([await early, saved]).toEqual([false, []])
  await pressed
  expect([await submit(), JSON.stringify(saved)]).toEqual([true, expect.stringContaining('取来')])
})

it('shows what others changed since an attempt that failed', async () => {
  const main = { ...stored }
  const submitWorkflow = vi.fn<() => void>().mockImplementationOnce(() => {
    throw new Error('refused')
  })
  const getApprovalTodoList = () => [{ requestid: 'request', currentnode: 'node' }]
  const { submit, formData } = await open('lines', { main, endpoints: { submitWorkflow, getApprovalTodoList } }).opening
  expect(await submit()).toBe(false)
  main.other = '别人改的'
  expect([await submit(), formData.other, submitWorkflow.mock.calls.length]).toEqual([false, '别人改的', 1])
  expect(await submit()).toBe(true)
})

it('notices a save that the server carried out only after it was tried again', async () => {
  const uf_line = [{ id: 'a', price: '1' }]
  const saveLayoutBusinessInfo = vi.fn<() => void>().mockImplementationOnce(() => {
    throw silence
  })
  saveLayoutBusinessInfo.mockImplementationOnce(() => void uf_line.push({ id: 'b', price: '5' }, { id: 'c', price: '5' }))
  const { page, submit, formData, edit, calls } = await open('lines', { tables: { uf_line }, endpoints: { saveLayoutBusinessInfo } })
    .opening
  await page.addRow('uf_line')
  await edit({ price: '5' }, formData.uf_line[1])
  expect([await submit(), await submit()]).toEqual([false, false])
  expect(calls.some(([name]) => name === 'submitWorkflow')).toBe(false)
  saveLayoutBusinessInfo.mockImplementationOnce(() => void uf_line.pop())
  expect([await submit(), formData.uf_line.map(({ id }: any) => id)]).toEqual([true, ['a', 'b']])
  expect(saveLayoutBusinessInfo.mock.lastCall).toMatchObject([{ changedata: [{ operatetype: 'D', columns: [{ id: 'c' }] }] }])
})

it('removes a row once, however often it is told to', async () => {
  const uf_line = ['a', 'b', 'c'].map(id => ({ id, product: '漆' }))
  const { page, formData } = await open('lines', { tables: { uf_line } }).opening
  const [first] = formData.uf_line
  await Promise.all([page.removeRow('uf_line', first), page.removeRow('uf_line', first)])
  expect([formData.uf_line.map((row: any) => row.id), page.deleted.length]).toEqual([['b', 'c'], 1])
})

it('checks the empty line of a table only where it can be filled', async () => {
  const { submit } = await open('prices').opening
  expect(await submit()).toBe(true)
})

it('lists attachments beside those that were added meanwhile, and again after a failure', async () => {
  const getAttachByIds = vi.fn<(body: any) => unknown>().mockRejectedValueOnce(new Error('refused'))
  getAttachByIds.mockImplementation(({ attachids }) => attachids.map((id: string) => ({ id, objname: id, downloadurl: `/${id}` })))
  const { page, formData, edit } = await open('button', { endpoints: { getAttachByIds } }).opening
  await vi.waitUntil(() => page.filesFailed)
  await edit({ attach: 'a,b,new', attachFileList: [{ id: 'new', name: '新', url: '' }] })
  await page.loadFiles()
  expect([formData.attachFileList.map(({ name }: any) => name), page.filesFailed]).toEqual([['a', 'b', '新'], false])
})
