import { expect, it, onTestFinished } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import { officeStaff } from '../shared/staffing'
import form, { nodes } from '.'

const own = '8a8ad09440626af601406aecd2d41678'
const closing = '8a8ace58842da75a018430cb06cb007e'
const confirming = '8a8ad09440626af601406afff8611711'
const counting = '8a8ad0f856de34d90156e9b1049a6985'
const fails = () => Promise.reject(new Error('refused'))

const superior = 'a'.repeat(32)
/** As at a company that has told the id of one node. */
function knowSuperiorNode() {
  const { superiorOpinion } = nodes
  nodes.superiorOpinion = superior
  onTestFinished(() => void Object.assign(nodes, { superiorOpinion }))
}

it.each([
  [own, 'me', true, true],
  [own, 'li', false, false],
  ['8a8ad09446a2db9a0146b31785895e47', 'me', true, true],
  ['8a8ad09446a2db9a0146b31785895e47', 'li', true, false],
  ['8a8ad09446f19a4c0146fb423d313d95', 'li', true, false],
  ['8a8ad09446f19a4c0146fb440e763dd3', 'me', false, false],
  ['8a8ad09446f19a4c0146fb440e763dd3', 'li', true, false],
  ['8a8ad09454756711015479d39f870918', 'me', true, false],
])('keeps the secrets at %s of %s, though no opinion arrives', async (layout, reqman, historyHidden, ownField) => {
  knowSuperiorNode()
  const endpoints = { getApproveLogByRequestIdAndNodeId: () => Promise.reject(silence) }
  const { page, shown } = await openLayout(form, layout, { main: { reqman }, endpoints })
  expect([page.historyHidden, shown().includes('zcOption')]).toEqual([historyHidden, ownField])
})

it.each([
  [own, 'li'],
  [own, 'me'],
  ['8a8ad09446a2db9a0146b31785895e47', 'me'],
  ['8a8ad09446f19a4c0146fb423d313d95', 'me'],
  ['8a8ad09446f19a4c0146fb440e763dd3', 'me'],
])('shows the opinions of the nodes whose ids are known, and saves none: %s of %s', async (layout, reqman) => {
  knowSuperiorNode()
  const endpoints = { getApproveLogByRequestIdAndNodeId: () => "同意'ok'" }
  const { formData, shown, submit, saved, calls } = await openLayout(form, layout, { main: { reqman }, endpoints })
  expect([formData.superiorOpinion, shown().filter(key => key.endsWith('Opinion'))]).toEqual(['同意ok', ['superiorOpinion']])
  expect(calls.flatMap(([, { nodeid }]) => nodeid ?? [])).toEqual([superior])
  expect([await submit(), saved]).toEqual([true, []])
})

it('looks the referrer up and passes the request on, though no opinion arrives', async () => {
  knowSuperiorNode()
  const { formData, submit } = await openLayout(form, closing, {
    main: { reqman: 'li', lastdate: '2024-06-30', ckleavedate: '2024-07-01' },
    lookups: { referral: () => [{ ntjr: '王五' }] },
    endpoints: { getApproveLogByRequestIdAndNodeId: () => Promise.reject(silence) },
  })
  expect([formData.ntjr, await submit()]).toEqual(['王五', true])
})

it.each([
  [confirming, '', ['wjjkhs'], '9'],
  [confirming, officeStaff, ['hqmxzc'], '9'],
  ['8a8acee280df64860180e05b5d2a0f1f', officeStaff, ['hqmxzc'], '2'],
  ['8a8acee280df64860180e05b5d2a0f1f', '', [], '9'],
])('hands over at %s by the type %j', async (layout, ygxz, keys, assets) => {
  const { formData, shown } = await openLayout(form, layout, {
    main: { ygxz, hqmxzc: '9' },
    lookups: { assetCards: () => [{ hqmxzc: 2 }] },
  })
  expect([shown().filter(key => /wjjkhs|hqmxzc/.test(key)), formData.hqmxzc]).toEqual([keys, assets])
})

it.each([
  [closing, '2024-07-01', ''],
  [closing, '2024-06-30', '离职日期不能小于或等于最后工作日期，只能大于最后工作日期，请修改后再提交'],
  [confirming, '', '离职日期不能小于或等于最后工作日期,只能大于最后工作日期,请修改后再提交'],
])('leaves after the last working day: %s %j', async (layout, ckleavedate, refusal) => {
  const { submit, said } = await openLayout(form, layout, { main: { lastdate: '2024-06-30', ckleavedate }, lookups: { referral: fails } })
  expect([await submit(), said]).toEqual(refusal ? [false, [refusal]] : [true, []])
})

it.each([
  [() => [{ num: 0 }], '0', true],
  [() => [{ num: 1 }], '1', false],
  [fails, '9', true],
])('lets nobody go who has open projects, whatever his type: %#', async (openProjects, count, passes) => {
  const main = { reqman: 'li', ygxz: officeStaff, projectname: '9' }
  const { page, formData, submit } = await openLayout(form, counting, { main, lookups: { openProjects } })
  expect([formData.projectname, page.buttons.submit ?? true, await submit()]).toEqual([count, passes, passes])
})

it('stops for projects of which the opening knew nothing', async () => {
  const answers = [fails, () => [{ num: 2 }]]
  const { submit, said } = await openLayout(form, counting, { main: { reqman: 'li' }, lookups: { openProjects: () => answers.shift()!() } })
  expect([await submit(), said]).toEqual([false, ['需跟进项目转移,待全部转移完成后,方可提交流程']])
})
