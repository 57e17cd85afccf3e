import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const [request, other] = ['8a8ad0a03975991a0139759fc3a20002', '8a8ad0a039765e14013990b1498f296c']
const [plain, checking] = ['8a8ad09d3b1e0810013b282d63020c6f', '8a8ad09d3b1e0810013b284149060d15']
const late = (deadline: string) => `对不起，流程无法提交，请在下一个月的第二个工作日${deadline}下班前发起并审核完成上个月考勤流程！`
const deadlines: Record<string, string> = { '2023-12': '2024-01-03', '2024-01': '2024-02-02', '2024-02': '2024-03-04' }
const failing = (fault: Error) => () => {
  throw fault
}

async function submitted(dates: string[], lookups: object, layoutid = plain, workflowid = request) {
  const { submit, said } = await openLayout(form, layoutid, {
    workflowid,
    main: { qjlx: 'annual' },
    tables: { uf__kq_leave_zib: dates.map((date, n) => ({ id: `row${n}`, qjkssj: `${date} 08:30` })) },
    lookups: { serverDate: () => '2024-03-05', secondWorkday: date => deadlines[date.slice(0, 7)], ...lookups },
  })
  return [await submit(), ...said]
}

it.each([
  ['this month and later', ['2024-03-01', '2024-04-01'], { secondWorkday: failing(silence) }, [true]],
  ['on the deadline', ['2024-02-29'], { serverDate: () => '2024-03-04' }, [true]],
  ['a day after it', ['2024-03-01', '2024-02-29'], {}, [false, late('2024-03-04')]],
  ['each late row, of last year too', ['2023-12-31', '2024-01-31'], {}, [false, late('2024-01-03'), late('2024-02-02')]],
  ['no deadline', ['2024-02-29'], { secondWorkday: () => '' }, [false, '日期获取错误']],
  ['the deadline refused', ['2024-02-29'], { secondWorkday: failing(new Error('refused')) }, [false, '日期获取错误']],
  ['today refused', ['2024-03-01'], { serverDate: failing(new Error('refused')) }, [false, '日期获取错误']],
  ['no reply', ['2024-02-29'], { secondWorkday: failing(silence) }, [false]],
  ['no rows', [], { serverDate: failing(new Error('refused')) }, [true]],
])('keeps the filing deadline: %s', async (_, dates, lookups, outcome) => {
  expect(await submitted(dates, lookups)).toEqual(outcome)
})

it('keeps it in the other workflow at the checking nodes only', async () => {
  expect(await submitted(['2024-02-29'], {}, plain, other)).toEqual([true])
  expect(await submitted(['2024-02-29'], {}, checking, other)).toEqual([false, late('2024-03-04')])
})

it.each([
  [request, { sjqjzsj: '2天4时', kxts: '0天0时', yxts: '3天4.5时' }],
  [other, { sjqjzsj: '2天4时', kxts: '', yxts: '3.0000' }],
])('shows durations as texts and never saves them, in workflow %s', async (workflowid, texts) => {
  const main = { sjqjts: '2.0000', sjqjss: '4.0000', yxts: '3.0000', yxxss: '4.50' }
  const { formData, submit, saved } = await openLayout(form, checking, { workflowid, main })
  expect([await submit(), saved]).toEqual([true, []])
  expect(formData).toMatchObject(texts)
})

it.each([
  ['402880982773f2390127743da22200ae', ['reqaddress', 'relationship', 'relation']],
  ['402880982773f2390127743da22200ad', ['reqaddress']],
  ['402880982773f2390127743da22200af', ['reppregnant']],
  ['', []],
])('shows the extra fields of leave type %s', async (qjlx, extra) => {
  const { shown } = await openLayout(form, plain, { main: { qjlx } })
  expect(shown().filter(key => key.startsWith('re') && key !== 'reqman')).toEqual(extra)
})
