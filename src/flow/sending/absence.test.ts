import { expect, it } from 'vitest'
import { defineForm, field, type Layout } from '..'
import { openLayout, silence } from '../testing'

const fields = { note: field.text('备注'), sum: field.money('金额'), owner: field.person('负责人') }
type TrialLayout = Omit<Layout<typeof fields, any, any>, 'writes'>
type Replies = Record<string, { code: number; data?: object; msg?: string } | undefined>

/** He has changed something, and leaves the page during this call. What the server replies from then on; to a call without a reply, nothing. */
async function open(layout: TrialLayout, during: string, replies: Replies = {}, lookups = {}) {
  const form = defineForm('uf_trial', fields).workflow('trial', '付款', { layout: { edit: ['note', 'sum'], ...layout } })
  const opened = await openLayout(form, 'layout', { lookups })
  const { page, calls, edit } = opened
  await edit({ note: '请尽快付款' })
  const request = page.around.request.bind(page.around)
  page.around.request = async (endpoint, body) => {
    if (endpoint === during) page.left = true
    const reply = request(endpoint, body)
    if (!page.left || !(endpoint in replies)) return reply
    return replies[endpoint] ?? Promise.reject(silence)
  }
  const decisions = () => calls.flatMap(([name]) => (name === 'submitWorkflow' || name === 'backFlow' ? name : []))
  return { ...opened, back: page.submission.back.bind(page.submission), decisions }
}

it.each(['getBusinessInfo', 'getFlowApproveRecords', 'getSingleFieldBySql', 'saveLayoutBusinessInfo', 'submitWorkflow'])(
  'a submission goes on to its end without him when he leaves during %s',
  async during => {
    const { page, submit, said, saved, decisions } = await open({ submitBefore: ({ value }) => value.limit!() }, during)
    expect([await submit(), saved.length, decisions(), said, page.left]).toEqual([true, 1, ['submitWorkflow'], [], true])
  },
)

it('so does a return', async () => {
  const { back, decisions, said } = await open({}, 'getBusinessInfo')
  expect([await back('金额有误'), decisions(), said]).toEqual([true, ['backFlow'], []])
})

it('what a rule was still working out when he tapped and left is for him to look at', async () => {
  const limit = () => new Promise(resolve => setTimeout(() => resolve('限额1000'), 10))
  const watchers: TrialLayout['watchers'] = { sum: async ({ formData, value }) => void (formData.note = await value.limit!()) }
  const { page, edit, submit, said, decisions } = await open({ watchers }, '', {}, { limit })
  void edit({ sum: '1' })
  const submitted = submit()
  page.left = true
  expect([await submitted, decisions(), said]).toEqual([false, [], [expect.stringContaining('备注：请尽快付款 → 限额1000')]])
})

it.each<[string, TrialLayout, Replies, string]>([
  ['a rule asks', { submitBefore: ({ confirm }) => confirm('确定?') }, {}, '需要您确认：确定?'],
  ['a rule passes over its question', { submitBefore: ({ confirm }) => confirm('确定?').catch(() => {}) }, {}, '需要您确认：确定?'],
  ['a rule lets him choose', { submitBefore: ({ openPicker }) => openPicker('owner') }, {}, '需要您选择负责人'],
  ['a rule has something to read', { submitBefore: ({ alert }) => alert('请确认已执行') }, {}, '请确认已执行'],
  ['a rule refuses', { submitBefore: ({ refuse }) => refuse('金额有误') }, {}, '金额有误'],
  ['a field is missing', { edit: ['note', 'sum!'] }, {}, '请输入金额'],
  ['the save is refused', {}, { saveLayoutBusinessInfo: { code: 500, msg: '表单已锁定' } }, '表单已锁定'],
  ['the request is gone', {}, { getBusinessInfo: { code: 200, data: {} } }, '该流程已不存在，可能已被撤回或删除'],
  [
    'somebody else has changed it',
    {},
    { getBusinessInfo: { code: 200, data: { uf_trial: [{ id: 'main', sum: '9' }] } } },
    '表单数据已更新，请核对后再提交\n\n以下内容有变化：\n金额：空 → 9',
  ],
])('when %s, nothing is submitted, and he is told at the end, by the title of the request', async (_, layout, replies, reason) => {
  const { submit, said, decisions } = await open(layout, 'getBusinessInfo', replies)
  expect([await submit(), decisions(), said]).toEqual([false, [], [`“付款”未提交\n\n${reason}\n\n您的修改未能保存`]])
})

it.each<[string, Replies, string]>([
  ['a refused decision', { submitWorkflow: { code: 500, msg: '余额不足' } }, '未提交\n\n余额不足\n\n您的修改已保存'],
  [
    'a decision without an answer',
    { submitWorkflow: undefined },
    '的提交结果未能确认，请稍后在待办事项中查看\n\n网络或服务暂时异常\n\n您的修改已保存',
  ],
  ['a save without an answer', { saveLayoutBusinessInfo: undefined }, '未提交\n\n网络或服务暂时异常\n\n您的修改可能未全部保存'],
])('after %s, he is told what is known of the decision, and of what he changed', async (_, replies, told) => {
  const { submit, said } = await open({}, 'getBusinessInfo', replies)
  expect([await submit(), said]).toEqual([false, [`“付款”${told}`]])
})

it('whoever tapped while the form was loading, and leaves, is told that nothing was submitted, unless he has tapped again', async () => {
  const leave = async (taps: (page: Awaited<ReturnType<typeof open>>) => unknown) => {
    const opened = await open({}, '')
    opened.page.status = 'loading'
    await taps(opened)
    opened.said.length = 0
    opened.page.absence.begin()
    return opened.said
  }
  const untouched: string[] = []
  expect(await leave(() => {})).toEqual(untouched)
  expect(await leave(({ submit }) => submit())).toEqual(['“付款”未提交\n\n点击“提交”时表单尚未加载完成\n\n您的修改未能保存'])
  expect(await leave(async ({ submit, page }) => (await submit(), (page.status = 'ready'), submit()))).toEqual(untouched)
  expect(await leave(async ({ submit, back }) => (await submit(), back('金额有误')))).toEqual(untouched)
})

it('ends with the page where nothing was decided', async () => {
  const watchers: TrialLayout['watchers'] = { sum: async ({ value, alert }) => (await value.limit!(), alert('超过限额')) }
  const { edit, said } = await open({ watchers }, 'getSingleFieldBySql')
  const before = [...said]
  await edit({ sum: '1' })
  expect(said).toEqual(before)
})
