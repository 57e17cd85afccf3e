import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { yesNoLists } from '@/flow'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const choosing = '4028a18176274e4601762862d0931084'
const signing = '4028a1817688fcee01768919a9740145'
const type = (ending: string) => `8a8acee275b4eef60175b6609dc666${ending}`
const refused = () => Promise.reject(new Error('refused'))
const found = (chosen: string) => chosen.split(',').map(wtbh => ({ wtbh, wtlx: 'kind', wtlx_name: '制度缺失' }))
const tables = { uf_sjywsp_mx: ['a', 'b'].map(id => ({ id, wtbh: id })) }
const numbers = (formData: Record<string, any>) => formData.uf_sjywsp_mx.map((row: { wtbh: string }) => row.wtbh).join()

it.each([
  [signing, type('40'), 'lclx hqr sfzhq zchqr gsqpyj bgqprq uf_sjywsp_mx'],
  [signing, type('3d'), 'lclx sfzhq zchqr'],
  [signing, type('3e'), 'lclx sfzhq zchqr'],
  [signing, type('3f'), 'lclx hqr zqyjjssj sfzhq zchqr uf_sjywsp_mx'],
  [choosing, type('41'), 'lclx sfzhq zchqr?'],
  [choosing, type('40'), 'lclx hqr sfzhq zchqr? choose uf_sjywsp_mx'],
])('shows at %s what belongs to type %s', async (layout, lclx, keys) => {
  expect((await openLayout(form, layout, { main: { lclx } })).shown().join(' ')).toBe(keys)
})

const entries = () => [
  { remark: '<p>同意&nbsp;发布</p>', operatedate: '2024-05-02' },
  { remark: '再议', operatedate: '2024-05-01' },
]
it.each([
  ['the newest entry', '旧', entries, ['同意发布', '2024-05-02']],
  ['nothing while there is no opinion', '', entries, ['', '2024-04-01']],
  ['what is stored when the log is refused', '旧', refused, ['旧', '2024-04-01']],
])('shows as the sign-off %s, and does not save it', async (_, gsqpyj, signOffs, shown) => {
  const main = { lclx: type('40'), gsqpyj, bgqprq: '2024-04-01' }
  const { formData, submit, saved } = await openLayout(form, signing, { main, lookups: { signOffs } })
  expect([[formData.gsqpyj, formData.bgqprq], await submit(), saved]).toEqual([shown, true, []])
})

it('replaces the rows by the findings chosen last, also after a failed save', async () => {
  const saves: string[][] = []
  const saveLayoutBusinessInfo = ({ changedata }: any) => {
    saves.push(changedata.map((set: any) => `${set.operatetype} ${valuesOf(set).wtbh ?? valuesOf(set).id}`).toSorted())
    if (saves.length === 1) throw new Error('refused')
  }
  const picks = { chooseQuestion: { chooseQuestion: 'x' } }
  const { page, submit } = await openLayout(form, choosing, {
    main: { reason: '审计报告' },
    tables,
    picks,
    lookups: { findings: found },
    endpoints: { saveLayoutBusinessInfo },
  })
  await page.press('choose')
  picks.chooseQuestion.chooseQuestion = 'y,z'
  await page.press('choose')
  expect([await submit(), await submit()]).toEqual([false, true])
  const changes = ['A y', 'A z', 'D a', 'D b']
  expect(saves).toEqual([changes, changes])
})

it('finds what was chosen, and nothing whose id only stands within a chosen one', async () => {
  const backend = makeBackend(form)
  onTestFinished(() => backend.close())
  backend.db.insert(
    'v_sj_fxwtk',
    ['1', '12', '3', '123'].map(id => ({ fxrequestid: id, fxwtbh: id })),
  )
  const question = { ...backend.sample(form.table, choosing), queryName: 'findings', params: ['123,3'] }
  const { data } = await backend.as('demo').call('getTableRecordsBySql', question)
  expect(data.map(({ wtbh }: { wtbh: string }) => wtbh)).toEqual(['3', '123'])
})

it('drops the findings of an earlier choice that come late', async () => {
  let answer!: (rows: object[]) => void
  const late = new Promise(resolve => (answer = resolve))
  const { edit, formData } = await openLayout(form, choosing, {
    tables,
    lookups: { findings: chosen => (chosen === 'x' ? late : found(chosen)) },
  })
  const first = edit({ chooseQuestion: 'x' })
  await edit({ chooseQuestion: 'y' })
  answer(found('x'))
  await first
  expect(numbers(formData)).toBe('y')
})

it.each([() => [], refused])('keeps the rows when a choice brings nothing, and takes the same choice again', async nothing => {
  const lookups = { findings: nothing as (chosen: string) => unknown }
  const { page, formData } = await openLayout(form, choosing, { tables, lookups, picks: { chooseQuestion: { chooseQuestion: 'x' } } })
  await page.press('choose')
  expect(numbers(formData)).toBe('a,b')
  lookups.findings = found
  await page.press('choose')
  expect(numbers(formData)).toBe('x')
})

it.each([
  [yesNoLists.staff.yes, 'x', ['请选择再次会签人']],
  [yesNoLists.staff.no, 'x', []],
  [yesNoLists.staff.yes, '', ['请选择再次会签人']],
])('asks for further countersigners by the answer %s, with the findings "%s"', async (sfzhq, chooseQuestion, refusals) => {
  const { edit, submit, said } = await openLayout(form, choosing, { main: { sfzhq }, lookups: { findings: found } })
  await edit({ chooseQuestion })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
