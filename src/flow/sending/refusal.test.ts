import { expect, it } from 'vitest'
import { defineForm, field } from '..'
import { openLayout, silence } from '../testing'
import { validate } from './validate'

const fields = {
  sum: field.money('金额'),
  paid: field.money('付款金额'),
  limit: field.money('额度'),
  share: field.number('拆分比率(%)'),
  net: field.money('单价(不含税)'),
  gross: field.money('单价(含税)'),
  approved: field.money('事业部批准额度'),
  uf_lines: field.table('明细', { content: field.text('内容') }),
}

it.each([
  ['付款金额不能超过额度', 'paid'],
  ['金额不能为负', 'sum'],
  ['明细与总额不相等', 'uf_lines'],
  ['额度已用完', ''],
  ['请填写拆分比率', 'share'],
  ['单价(含税)有误', 'gross'],
  ['请核对：批准额度必须大于0', 'approved'],
  ['未批准额度已用完', ''],
  ['不可行，请退回发起人!', undefined],
  ['您好，签字意见少于50字，请继续填写！', undefined],
])('a rule that refuses with "%s" leads to the open field, the table or the form: %s', async (message, key) => {
  const form = defineForm('uf_test', fields).workflow('w', '付款', {
    node: { edit: ['sum', 'paid', 'share', 'net', 'gross', 'approved'], submitBefore: ({ refuse }) => refuse(message) },
  })
  const { page, submit } = await openLayout(form, 'node')
  expect([await submit(), page.fault?.key]).toEqual([false, key])
})

const choices = {
  plain: field.select('结论', 'verdicts'),
  unknown: field.select('类别'),
  dealer: field.record('经销商'),
  uf_lines: field.table('明细', { kind: field.select('物料类别') }),
}
it.each([
  ['plain', '请选择结论'],
  ['unknown', '类别在手机上没有可选项，请登录电脑端办理'],
  ['uf_lines.kind', '明细 第1行中物料类别在手机上没有可选项，请登录电脑端办理'],
  ['dealer', '请选择经销商；如无可选项，请登录电脑端办理'],
] as const)('%s is required by a rule and empty: %s', async (key, message) => {
  const form = defineForm('uf_test', choices).workflow('w', '评审', {
    node: { edit: ['uf_lines', key], doAfterGetData: ({ require }) => require(key) },
  })
  const endpoints = { getBusinessSelectCodeInfo: () => ({ verdicts: [{ id: 'pass', objname: '通过' }] }) }
  const { submit, said } = await openLayout(form, 'node', { endpoints })
  expect([await submit(), said]).toEqual([false, [message]])
})

it('sends nobody to the computer for a known list that did not come, or for a choice that is made', async () => {
  const form = defineForm('uf_test', choices).workflow('w', '评审', { node: { edit: ['unknown!', 'plain!'] } })
  const endpoints = { getBusinessSelectCodeInfo: () => Promise.reject(silence) }
  const { submit, said } = await openLayout(form, 'node', { main: { unknown: 'stored' }, endpoints })
  expect([await submit(), said]).toEqual([false, ['请选择结论']])
})

const line = { account: field.text('账号'), content: field.longText('内容'), budget: field.money('预算') }
const tables = { account: field.text('账号'), uf_first: field.table('拜访表', line), uf_second: field.table('经理拜访表', line) }
const visit = (id: string) => ({ id, customer: '滨江' })
it.each([
  ['第2行的账号不能为空!', 'uf_first b account'],
  ['经理拜访表第1行内容不能少于50字', 'uf_second c content'],
  ['经理拜访表第1行写得太短', 'uf_second c content'],
  ['第(2)项预算已经变化', 'uf_first b budget'],
  ['第1行有误', 'undefined main '],
  ['第9行的内容有误', 'undefined main '],
])('a rule that refuses with "%s" leads to the cell %s', async (message, cell) => {
  const form = defineForm('uf_test', tables).workflow('w', '拜访', {
    node: { edit: ['account', 'uf_first.account', 'uf_first.content', 'uf_second.content'], submitBefore: ({ refuse }) => refuse(message) },
  })
  const { page, submit } = await openLayout(form, 'node', { tables: { uf_first: [visit('a'), visit('b')], uf_second: [visit('c')] } })
  await submit()
  expect(page.fault && `${page.fault.table} ${page.fault.record.id} ${page.fault.key}`).toBe(cell)
})

it('drops what is no number from a field that a rule has closed since', async () => {
  const form = defineForm('uf_test', fields).workflow('w', '付款', {
    node: { edit: ['sum', 'paid'], watch: ({ formData, edit }) => edit('paid', !formData.sum) },
  })
  const { edit, submit, formData } = await openLayout(form, 'node', { main: { paid: '5' } })
  await edit({ paid: '1万' })
  await edit({ sum: '1' })
  await submit()
  expect(formData.paid).toBe('5')
})

it.each([
  [field.longText('内容'), ' \u3000\n', '请输入内容'],
  [field.integer('人数'), '', '请输入人数'],
  [field.integer('人数'), '1-2', '人数不正确'],
  [field.date('日期'), '', '请选择日期'],
])('a required field of a page that the user writes himself is refused: %#', (item, value, message) => {
  expect(validate([{ ...item, key: 'value', required: true }], { value })?.message).toBe(message)
})
