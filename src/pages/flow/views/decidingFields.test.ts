import { expect, it } from 'vitest'
import type { Form } from '@/flow'
import type { Fields } from '@/flow/definition/fields'
import { isTable } from '@/flow/definition/items'
import { useComputer } from '@/flow/definition/outline'
import { columnsOf } from '@/flow/records'
import { openLayout } from '@/flow/testing'

const formOf = async (table: string): Promise<Form<any, any>> => (await import(`./${table}/index.ts`)).default

/** What a request with these columns alone is told at the form's last layout. */
async function told(table: string, main: object, tables?: Record<string, object[]>) {
  const form = await formOf(table)
  const { submit, said } = await openLayout(form, form.layoutids.at(-1)!, { main: { reason: '申请', ...main }, tables })
  await submit()
  return said
}

it.each([
  ['uf_authorization', { usertype: 'company' }],
  ['uf_custpolicy', { zdzced: '30000' }],
  ['uf_fxcl', { sjbtje: '3000' }],
  ['uf_gylcpbzqh', {}],
  ['uf_joinotoo', { storeprovince: 'shandong' }],
  ['uf_projectdiscount', { department: 'projects' }],
])('%s is not held up by a guessed column that its nodes do without', async (table, main) => {
  expect(await told(table, main)).toEqual([])
})

/**
 * The guesses among some fields: those that decide, by their labels, and a record that holds all others. A name that the company has
 * confirmed, or replaced by its own, is none any more, and holds nothing up.
 */
function guessesIn(fields: Fields, labels: string[]) {
  expect(Object.values(fields).map(({ label }) => label)).toEqual(expect.arrayContaining(labels))
  const guesses = Object.entries(fields).filter(([, field]) => field.assumed && field.assumed !== 'usual' && !isTable(field))
  const keys = (decide: boolean) => guesses.filter(([, { label }]) => labels.includes(label) === decide).map(([key]) => key)
  return { decisive: keys(true), others: Object.fromEntries(keys(false).map(key => [key, '1'])) }
}

it.each([
  ['uf_activitypay1', { activitytype: 'meeting' }, ['核销金额']],
  ['uf_biddingauthorization', { flowno: 'SQ1' }, ['投标项目', '被授权单位']],
  ['uf_cooperate', {}, ['合同金额']],
  ['uf_contract_payment', { paymentdays: '30' }, ['合同名称']],
  ['uf_cust_servant_change', {}, ['原服务人员', '新服务人员']],
  ['uf_custcheck_m', { feetype: 'outdoor' }, ['核销金额']],
  ['uf_fxcl', { clzclx: 'shelf' }, ['申请补贴金额']],
  ['uf_gcxmyz', {}, ['项目名称', '项目地址', '验证结果']],
  ['uf_goodsreq', {}, ['金额']],
  ['uf_jdjszb_apply', { bqbsamount: '360000' }, ['项目名称', '施工单位']],
  ['uf_jlsq', {}, ['奖励金额']],
  ['uf_materialbuy', { sfxhwc: 'no' }, ['采购金额']],
  // The total of the project's orders is no stand-in for the reward.
  ['uf_serivce_reward', { project: 'p', productamount: '86400' }, ['奖励金额']],
  ['uf_zldkhjl_mod', { bgtype: 'manager' }, ['客户名称', '变更内容']],
])('%s is left to the computer until it shows what is decided', async (table, main, labels) => {
  const { decisive, others } = guessesIn((await formOf(table)).fields, labels)
  expect(await told(table, { ...others, ...main })).toEqual(decisive.length ? [useComputer] : [])
  for (const key of decisive) expect(await told(table, { ...others, ...main, [key]: '1' })).toEqual([])
})

it.each([
  ['uf_assets_project', { acceptancetype: '8a8acee272987b8e01729b9a309255bb' }, 'uf_assets_projectsub', ['资产名称', '规格型号', '数量']],
  ['uf_kjsjxqd', { xmlb: '8a8acee275f5e2a40175f7b3135328e7' }, 'uf_zsztkjsj', ['面积（平方米）', '设计要求']],
])('%s is left to the computer until its rows tell what they are about', async (table, main, lines, labels) => {
  const { decisive, others } = guessesIn(columnsOf((await formOf(table)).fields, lines), labels)
  const withRow = (row: object) => told(table, main, { [lines]: [{ id: 'row', place: '上海', ...others, ...row }] })
  expect(await withRow({})).toEqual(decisive.length ? [useComputer] : [])
  for (const key of decisive) expect(await withRow({ [key]: '1' })).toEqual([])
})
