import { afterAll, beforeEach, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import form from '.'
import { refittedStore } from '../shared/stores'
import { openSample } from '../standIn.server'

const table = 'uf_storeconstruction'
const numbering = '8a8acee27b77fe74017b7abe13d11291'
const renumbering = '8a8ad0a03f2bc884013f3c9309091abd'

it.each([
  [numbering, '8a8ad0a039b8615c0139b9d3c2f205ed', 'X', ''],
  [numbering, '8a8acee26ce16c63016ce18810e604ee', 'X', 'FS'],
  [numbering, '8a8acee278b1a9260178b4c0c64a7e07', 'X', 'X'],
  [renumbering, '8a8acee26ce16c63016ce18810e604ee', 'X', 'X'],
  [renumbering, '8a8acee278b1a9260178b4c0c64a7e07', 'X', 'Z'],
  // After a return: the one of another type goes, the one that another node gave stays.
  [renumbering, '8a8acee26ce16c63016ce18810e604ee', 'C', '', '退回'],
  [renumbering, '8a8acee26ce16c63016ce18810e604ee', 'FS', 'FS', '退回'],
])('at %s the type %s turns the suffix "%s" into "%s"', async (layout, storetype, bhhz, suffix, logtypename = '') => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename }] }) }
  const { formData } = await openLayout(form, layout, { main: { storetype, bhhz }, endpoints })
  expect(formData.bhhz).toBe(suffix)
})

const backend = makeBackend(form)
const { db } = backend
afterAll(() => backend.close())
beforeEach(() => {
  db.run("update uf_storeconstruction set storecode = '' where storecode not in ('320087', '320015')")
})

/** Submits a sample with these stored values, and leaves it waiting. `before` hears of each call first, and may have it refused. */
async function submit(layoutid: string, values: Record<string, string>, before?: (queryName: string) => unknown, isReturned = false) {
  const { requestid } = backend.sample(table, layoutid)
  const read = () => db.get('select * from uf_storeconstruction where requestid = ?', requestid)!
  const write = (record: Record<string, any>) => {
    for (const key in values) db.run(`update uf_storeconstruction set ${key} = ? where requestid = ?`, record[key], requestid)
  }
  const sample = read()
  write(values)
  backend.trouble = (_, { queryName }) => (before?.(queryName) === true ? 'refuse' : undefined)
  const records = [{ foperateid: 'other', logtypename: '退回' }]
  const { page, told } = await openSample(backend, { table, layoutid }, async (endpoint, call) => {
    if (isReturned && endpoint === 'getFlowApproveRecords') return { code: 200, msg: '', data: { records } }
    return endpoint === 'submitWorkflow' ? { code: 200, msg: '', data: null } : call()
  })
  const submitted = await page.submission.submit('同意')
  const { storecode } = read()
  write(sample)
  db.run("update uf_storeconstruction set storecode = '' where requestid = ?", requestid)
  return [submitted, storecode, ...told.filter(message => !message.includes('服务器拒绝'))]
}

const standard = '8a8ad0a039b8615c0139b9d3c2f205ed'
it.each<[string, string, Record<string, string>, string, unknown[]]>([
  ['a new one', numbering, {}, '', [true, '320112C']],
  ['an unknown province', numbering, { province: 'none' }, '', [true, '0112C']],
  ['one that was given', numbering, { storecode: '7' }, '', [true, '7']],
  ['one that was formed for another province', numbering, { storecode: '330112C' }, '', [true, '320112C']],
  ['one for another province, and no word of this', numbering, { storecode: '330112C' }, 'optionDescription', [false, '330112C']],
  ['one that was given and is not told at first', numbering, { storecode: '7' }, 'storeNumber', [false, '7']],
  ['one that is taken', numbering, { zmdls: '0087', storetype: standard, bhhz: '' }, '', [false, '', '专卖店编号重复，请刷新页面后提交']],
  ['no word of the province', numbering, {}, 'optionDescription', [true, '', '获取编号失败，请查检网络是否正常!']],
  ['a write that fails', numbering, {}, 'claimStoreNumber', [false, '']],
  ["the original store's", renumbering, { storecode: '7' }, '', [true, '320015']],
  ['no word of the original store', renumbering, {}, 'numberOfStore', [false, '']],
  ['no original store', renumbering, { yzmd: '' }, '', [true, '320113', '专卖店编号更新成功']],
  ['no original store, and taken', renumbering, { yzmd: '', zmdls: '0087' }, '', [false, '', '卖店编号重复，请刷新页面后提交']],
  ['another category', renumbering, { storecategory: 'store-new' }, '', [true, '']],
])('the store number: %s', async (_, layout, values, refused, outcome) => {
  expect(await submit(layout, values, queryName => queryName === refused)).toEqual(outcome)
})

const rebuilt = { storecategory: '8a8ad0955e5b5f9c015e74ed1d670a0a', storetype: refittedStore }
it.each([
  ['320015', { yzmd: 'store-original' }, '320112C'],
  ['320015', { yzmd: 'store-original', ...rebuilt }, '320015'],
  ['320015', { yzmd: 'another', ...rebuilt }, '320112'],
  ['7', {}, '7'],
  ['33019C', {}, '33019C'],
  ['330111', {}, '320112C'],
  ['32C', {}, '320112C'],
  ['330111FS', rebuilt, '320112'],
  // What would be formed is taken.
  ['320113', { zmdls: '0087', storetype: standard }, '320113'],
])(
  'after a return, the number %s of %j becomes %s: only that of a store which it replaces, or one not formed here, is its own, too',
  async (storecode, main, number) => {
    expect(await submit(numbering, { storecode, ...main }, undefined, true)).toEqual([true, number])
  },
)

it('after a return, a store that replaces none any more does not keep the number of the other, whatever its form', async () => {
  db.run("update uf_storeconstruction set storecode = '7' where requestid = 'store-original'")
  expect(await submit(numbering, { storecode: '7', yzmd: 'store-original', ...rebuilt }, undefined, true)).toEqual([true, '7'])
  expect(await submit(numbering, { storecode: '7', yzmd: 'store-original' }, undefined, true)).toEqual([true, '320112C'])
  db.run("update uf_storeconstruction set storecode = '320015' where requestid = 'store-original'")
})

it('does not give a number that another approver gave a moment ago, unless that request is deleted', async () => {
  const { requestid } = backend.sample(table, renumbering)
  const forestall = (queryName: string) =>
    queryName === 'claimStoreNumber' && db.run("update uf_storeconstruction set storecode = '320112C' where requestid = ?", requestid)
  expect(await submit(numbering, {}, forestall)).toEqual([false, '', '专卖店编号重复，请刷新页面后提交'])
  db.run('update requestbase set isdelete = 1 where id = ?', requestid)
  expect(await submit(numbering, {})).toEqual([true, '320112C'])
  db.run('update requestbase set isdelete = 0 where id = ?', requestid)
})
