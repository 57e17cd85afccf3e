import { expect, it } from 'vitest'
import type { Form } from '@/flow'
import { useComputer } from '@/flow/definition/outline'
import { openLayout } from '@/flow/testing'

/** What a request with these columns alone is told at the form's last layout. */
async function told(table: string, main: object, tables?: Record<string, object[]>) {
  const form: Form<any, any> = (await import(`./${table}/index.ts`)).default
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

it.each([
  ['uf_activitypay1', { activitytype: 'meeting' }, { hxamount: '8480' }],
  ['uf_biddingauthorization', { flowno: 'SQ1' }, { project: '滨江花园' }],
  ['uf_cooperate', { projectname: '滨江花园' }, { clf: '420000' }],
  ['uf_contract_payment', { paymentdays: '30' }, { contractname: '滨江花园外墙工程' }],
  ['uf_cust_servant_change', { custname: 'dealer' }, { newservant: 'somebody' }],
  ['uf_custcheck_m', { feetype: 'outdoor' }, { hxamount: '9600' }],
  ['uf_fxcl', { clzclx: 'shelf' }, { amount: '5600' }],
  ['uf_gcxmyz', {}, { projectname: '滨江花园' }],
  ['uf_goodsreq', { goodsname: '色卡' }, { amount: '900' }],
  ['uf_jdjszb_apply', { bqbsamount: '360000' }, { supplier: '华川建设' }],
  ['uf_jlsq', { awardee: '项目组' }, { amount: '5000' }],
  ['uf_materialbuy', { sfxhwc: 'no' }, { amount: '900' }],
  // The total of the project's orders is no stand-in for the reward.
  ['uf_serivce_reward', { project: 'p', productamount: '86400' }, { amount: '800' }],
  ['uf_zldkhjl_mod', { bgtype: 'manager' }, { custname: '滨江置业' }],
])('%s is left to the computer until it shows what is decided', async (table, main, decisive) => {
  expect([await told(table, main), await told(table, { ...main, ...decisive })]).toEqual([[useComputer], []])
})

it.each([
  ['uf_assets_project', { acceptancetype: '8a8acee272987b8e01729b9a309255bb' }, 'uf_assets_projectsub', { assetname: '调色机' }],
  ['uf_kjsjxqd', { xmlb: '8a8acee275f5e2a40175f7b3135328e7' }, 'uf_zsztkjsj', { area: '300' }],
])('%s is left to the computer until its rows tell what they are about', async (table, main, lines, row) => {
  const withRow = (row: object) => told(table, main, { [lines]: [{ id: 'row', ...row }] })
  expect([await withRow({}), await withRow(row)]).toEqual([[useComputer], []])
})
