import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { attachments } from '@gateway/make/attachments'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

const [first, second, reading] = [
  '8a8ad0a0390e430401392d5bc1f329a2',
  '8a8ace5885955e7d0185956b784f0c89',
  '8a8ad0a0390e430401392d5bf56729b6',
]
const answers = {
  higherLevelM2: () => '80',
  documentBody: (id: string) => [{ wdnr: `<p>${id}</p>` }],
  documentAttachments: () => [{ attachid: 'b' }, { attachid: 'a' }],
}
const endpoints = { getAttachByIds: () => ['a', 'b'].map(id => ({ id, objname: `${id}.pdf`, downloadurl: `/${id}` })) }
const open = (layoutid: string, main: object = {}, lookups: object = {}) =>
  openLayout(form, layoutid, { main: { doccont: 'rules', highlevel: '60', ...main }, lookups: { ...answers, ...lookups }, endpoints })
const refused = () => Promise.reject(new Error('refused'))

it.each([
  [first, 1, { docstate: '发布' }, [{ id: 'main', curauditor: 'me', highlevel: '80' }]],
  [second, '2', { docstate: '2', docstatetext: '草稿' }, [{ id: 'main', curauditor: 'me', highlevel: '80' }]],
  [reading, '', { docstate: '草稿' }, []],
])('shows the document at %s, and saves nothing of it', async (layoutid, docstate, state, changes) => {
  const { formData, submit, saved } = await open(layoutid, { docstate })
  expect(await submit()).toBe(true)
  expect(formData).toMatchObject({ ...state, wdnr: '<p>rules</p>', wdfjFileList: [{ name: 'b.pdf', readOnly: true }, { name: 'a.pdf' }] })
  expect(saved.flat().map(valuesOf)).toEqual(changes)
})

it.each([
  ['8a8ad0a039dd71b00139e6bd724a3a23', true],
  ['other', false],
])('names the earlier document in the category %s: %s', async (doccategory, named) => {
  expect((await open(first, { doccategory })).shown().includes('olddocname')).toBe(named)
})

it('hides an empty body, and still lists the attachments', async () => {
  const { shown, formData } = await open(reading, {}, { documentBody: () => [] })
  expect([shown(), formData.wdfjFileList.length]).toEqual([['doccont', 'docstate', 'wdfj'], 2])
})

it("goes on without the level that the server refuses to tell, and not with the former auditor's", async () => {
  const { formData, submit, saved } = await open(first, {}, { higherLevelM2: refused })
  expect([formData.wdnr, await submit()]).toEqual(['<p>rules</p>', true])
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', curauditor: 'me', highlevel: '' }])
})

it.each([new Error('refused'), silence])('lists the attachments and goes on when the body does not come: %s', async failure => {
  const { formData, submit } = await open(reading, {}, { documentBody: () => Promise.reject(failure) })
  expect([formData.wdfjFileList.length, await submit()]).toEqual([2, true])
})

it("lists the attachments of the request's own document, without those of kind 3", async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  backend.db.insert('docattach', [{ objid: 'another document', attachid: attachments[0]!.id, attachtype: 1 }])
  const { page } = await openSample(backend, { table: 'uf_at_docflow', layoutid: reading }, (_, call) => call())
  expect(page.sheet.formData.wdfjFileList.map(({ id }: { id: string }) => id)).toEqual([attachments[1]!.id])
})
