import { expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { logTypes } from '@gateway/workflow'
import { each, useComputer } from '@/flow'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import { areaProject, companyProject } from '../shared/research'
import { openSample } from '../standIn.server'
import form from '.'
import { ownAreas } from './fields'

const reviewing = '8a8acee27bbf4a5f017bbf51a83e04c0'
const areaHeads = '8a8acee27bbf4a5f017bbf4a8d9d0035'
const fails = (error: Error) => () => Promise.reject(error)

async function open(layout: string, rows: object[], lookups: Record<string, (value: string) => unknown> = {}) {
  const opened = await openLayout(form, layout, {
    tables: { uf_y_prosub: rows.map((row, n) => ({ id: `row${n}`, project: '防水', ...row })) },
    lookups,
  })
  const projects: Record<string, string>[] = opened.formData.uf_y_prosub
  const seen = projects.map(row => opened.page.sheet.cells('uf_y_prosub', row).some(({ key, isHidden }) => key === 'ygml' && !isHidden))
  return { ...opened, projects, seen, changes: () => opened.saved.flat().map(valuesOf) }
}

it.each([
  [reviewing, 'jszj', true],
  [areaHeads, 'qyfzr', true],
  ['8a8acee27bc33f8b017bc34d19ba0517', 'qyfzr', true],
  ['8a8acee27bc896de017bc89f6b2610c3', 'devmen', true],
  ['8a8acee27e89cc1f017e8b37f9244465', 'zrgcs', false],
  ['8a8acee27bf1a509017bf267dab612d9', 'qrzrgcs', false],
])('%s shows the projects whose %s is the user', async (layout, column, amongOthers) => {
  const { seen } = await open(
    layout,
    ['me', 'her', '', 'her,me', 'her,some'].map(people => ({ [column]: people })),
  )
  expect(seen).toEqual([true, false, false, amongOthers, false])
})

it.each([
  ['8a8acee27be82209017bec2fddff7ad0', 'her', [useComputer]],
  ['8a8acee27be82209017bec2fddff7ad0', 'me', []],
  ['8a8acee27bc896de017bc89f6b2610c3', 'her', []],
])('%s with a project led by %s refuses: %j', async (layout, proleader, refusals) => {
  const { submit, said, page } = await open(layout, [{ proleader, devmen: 'her' }, {}])
  expect([page.sheet.item('uf_y_prosub').tips, await submit(), said]).toEqual([refusals[0], !refusals.length, refusals])
})

it('fills the people of his own projects and of those without a director, follows a change of area, and flags the plan', async () => {
  const lookups = {
    engineer: (id: string) => (id ? [{ qrzrgcs: id }] : []),
    areaHeads: (areas: string) => [areas ? { qyfzr: 'head' } : {}],
  }
  const rows = [
    { jszj: 'me', zrgcs: 'her', qrzrgcs: 'old' },
    { qrzrgcs: 'old', qyfzr: 'old' },
    { jszj: 'her', zrgcs: 'he', qrzrgcs: 'confirmed', qyfzr: 'old' },
    { jszj: 'her,me', zrgcs: 'he', qrzrgcs: 'confirmed', jszjyj: '可行' },
  ]
  const { projects, edit, submit, changes } = await open(reviewing, rows, lookups)
  expect(await submit()).toBe(false)
  await edit({ jszjyj: '可行', newarea: `other,${ownAreas[3]}` }, projects[0])
  expect(await submit()).toBe(true)
  expect(changes()).toEqual([
    { id: 'row0', qrzrgcs: 'her', jszjyj: '可行', newarea: `other,${ownAreas[3]}`, qyfzr: 'head' },
    { id: 'row1', qyfzr: '' },
    { id: 'main', areaflag: areaProject },
  ])
})

it.each([
  ['', areaProject],
  ['退回', companyProject],
])('a plan without projects of its own areas "%s" is flagged as %s', async (logtypename, flag) => {
  const uf_y_prosub = [{ jszj: 'me', zrgcs: 'he', qrzrgcs: 'he', jszjyj: '可行', newarea: 'other' }]
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename }] }) }
  const lookups = { engineer: () => [{ qrzrgcs: 'he' }] }
  const { submit, formData } = await openLayout(form, reviewing, {
    main: { areaflag: areaProject },
    tables: { uf_y_prosub },
    lookups,
    endpoints,
  })
  expect([await submit(), formData.areaflag]).toEqual([true, flag])
})

it('says after a return who is proposed by now beside an engineer whom another director may have confirmed before it', async () => {
  const uf_y_prosub = ['her,me', 'her'].map(jszj => ({ jszj, zrgcs: 'he', qrzrgcs: 'confirmed' }))
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperatename: '李四', logtypename: '退回' }] }) }
  const lookups = { engineer: (id: string) => [{ qrzrgcs: id }] }
  const { page, formData } = await openLayout(form, reviewing, { tables: { uf_y_prosub }, endpoints, lookups })
  const rows = formData.uf_y_prosub
  expect(rows).toMatchObject(uf_y_prosub)
  expect(rows.map((row: object) => page.claims!.aside(row, 'qrzrgcs')?.values.qrzrgcs)).toEqual(['he', undefined])
})

it.each([new Error('refused'), silence])('changes nothing and hides the projects of others when the look-ups fail: %s', async error => {
  const row = { zrgcs: 'her', qrzrgcs: 'old', qyfzr: 'old', newarea: 'other' }
  const { seen, submit, changes } = await open(reviewing, [row], { engineer: fails(error), areaHeads: fails(error) })
  expect([seen, await submit(), changes()]).toEqual([[false], true, []])
})

it('lets no head of one area decide for another: without an answer nothing is submitted', async () => {
  const areaHeads = (areas: string) => (areas === 'old' ? [{ qyfzr: 'head' }] : Promise.reject(silence))
  const { projects, edit, submit, changes } = await open(reviewing, [{ jszj: 'me', qrzrgcs: 'her', newarea: 'old', jszjyj: '可行' }], {
    areaHeads,
  })
  await edit({ newarea: 'other' }, projects[0])
  expect([projects[0]!.qyfzr, await submit(), changes()]).toEqual(['', false, []])
})

it.each([
  [() => '李四', '李四'],
  [fails(silence), '张三'],
])('records opinions in the rows of the user only, under his name', async (personName, name) => {
  const rows = [{ qyfzr: 'me', qyyj: '同意' }, { qyfzr: 'her,me', qyyj: '暂缓', qyqzyj: '王五同意' }, { qyfzr: 'her', qyyj: '反对' }, {}]
  const { submit, changes } = await open(areaHeads, rows, { personName })
  expect(await submit()).toBe(true)
  expect(changes()).toEqual([
    { id: 'row0', qyqzyj: `${name}同意` },
    { id: 'row1', qyqzyj: `王五同意    ${name}暂缓` },
  ])
})

it.each([
  ['saved, but never submitted', '0', '王五暂缓    张三反对', '王五暂缓    张三同意'],
  ['submitted before a return', '1', '王五暂缓    张三反对', '王五暂缓    张三反对    张三同意'],
  ['of somebody else', '0', '张三丰反对', '张三丰反对    张三同意'],
])('records an opinion after one that was %s', async (_, submissions, qyqzyj, expected) => {
  const { projects, edit, submit, changes } = await open(
    areaHeads,
    [{ qyfzr: 'me,him', qyfzr_name: '张三,张三丰', qyyj: '反对', qyqzyj }],
    {
      submissions: () => submissions,
    },
  )
  await edit({ qyyj: '同意' }, projects[0])
  expect([await submit(), changes()]).toEqual([true, [{ id: 'row0', qyyj: '同意', qyqzyj: expected }]])
})

it('keeps the entry of another head of the same name', async () => {
  const backend = makeBackend(form)
  const { db } = backend
  const { requestid } = backend.sample(form.table, areaHeads)
  const [me, namesake] = ['demo', 'clerk'].map(name => backend.as(name).user)
  db.run('update humres set objname = ? where id = ?', me!.objname, namesake!.id)
  const { id: stepid } = db.get('select id from requeststep where requestid = ? order by rowid desc', requestid)!
  db.insert('requestlog', [{ id: 'his', requestid, stepid, logtype: logTypes.submit, operator: namesake!.id }])
  db.run('update uf_y_prosub set qyyj = ?, qyqzyj = ? where requestid = ?', '暂缓', `${me!.objname}暂缓`, requestid)

  const { page } = await openSample(backend, { table: form.table, layoutid: areaHeads }, (_, call) => call())
  await page.change(({ uf_y_prosub }) => uf_y_prosub.forEach((row: Record<string, string>) => (row.qyyj = '同意')))
  expect(await page.submission.submit('同意')).toBe(true)
  const records = db.all('select qyqzyj from uf_y_prosub where requestid = ? and qyfzr like ?', requestid, `%${me!.id}%`)
  expect(records).toEqual([{ qyqzyj: `${me!.objname}暂缓    ${me!.objname}同意` }])
  backend.close()
})

it('finds the heads of the areas, and of none whose id only stands within that of another', async () => {
  const backend = makeBackend(form)
  backend.db.insert(
    'uf_dev_plan_set',
    ['1', '12', '3', '123'].map(area => ({ area, spr: `head-${area}` })),
  )
  const question = { ...backend.sample(form.table, reviewing), queryName: 'areaHeads', params: ['123,3'] }
  const { data } = await backend.as('demo').call('getTableRecordsBySql', question)
  expect(data[0].qyfzr).toBe('head-3,head-123')
  backend.close()
})

it("asks each head of a project's areas for words of his own", async () => {
  const { submit, said } = await open(areaHeads, [{ qyfzr: 'her,me', qyyj: '成本过高', qyqzyj: '李四成本过高' }])
  expect([await submit(), said]).toEqual([false, ['开发项目 第1行中区域意见必填']])
})

it.each([
  [reviewing, 'qrzrgcs', '确认责任工程师'],
  [reviewing, 'jszjyj', '技术总监意见'],
  [areaHeads, 'qyyj', '区域意见'],
  ['8a8acee27bc33f8b017bc34d19ba0517', 'qyqzyj', '区域签字意见'],
  ['8a8acee27bf1a509017bf267dab612d9', 'devmen', '开发人员'],
])('%s requires %s in the rows of the user only', async (layout, column, label) => {
  const own = { ...each(['jszj', 'qyfzr', 'qrzrgcs', 'jszjyj', 'qyyj', 'qyqzyj', 'devmen'], 'me'), [column]: '' }
  const { submit, said } = await open(layout, [{}, own])
  expect([await submit(), said]).toEqual([false, [`开发项目 第2行中${label}必填`]])
})
