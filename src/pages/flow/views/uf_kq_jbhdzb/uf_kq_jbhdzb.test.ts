import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { inDays } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { openLayout } from '@/flow/testing'
import form from '.'

const backend = makeBackend(form)
afterAll(() => backend.close())
const ask = async (endpoint: string, queryName: string, ...params: string[]) =>
  (await backend.as('demo').call(endpoint, { ...backend.sample('uf_kq_jbhdzb', 'approval'), queryName, params })).data

const capped = '8a8acee27eddc1e8017ee288b15d0081'
const span = (beintime: string, endtime: string, jbsc1 = '') => ({ beintime, endtime, jbsc1 })
const open = (layoutid: string, rows: object[], lookups = {}, main = {}) =>
  openLayout(form, layoutid, {
    main,
    tables: {
      uf_kq_jbhdzib: rows.map((row, n) => ({ id: `row${n}`, reqman: `p${n}`, ...span('2024-05-20 08:00', '2024-05-20 17:00'), ...row })),
    },
    lookups: { serverDate: () => '2024-05-21', countedWorkday: () => '2024-05-07', secondWorkday: () => '2024-05-06', ...lookups },
  })

const late = (deadline: string) => `对不起，流程无法提交，请在下一个月的第二个工作日${deadline}下班前发起并审核完上个月考勤流程！`
const tooMany = '加班时长不能大于加班开始时间/加班结束时间的差'
const format = (time: string) => `对不起，你输入的时间${time}格式不正确，请重新输入！正确格式为: 2020-05-20 05:20 (示例)`
const april = span('2024-04-30 08:00', '2024-04-30 17:00')
const overnight = span('2024-05-31 20:00', '2024-06-01 02:00')

it.each<[string, object[], string?]>([
  ['the whole span, rounded', [span('2024-05-20 08:00', '2024-05-20 08:40', '0.67')]],
  ['more than the span', [{ jbsc1: '9.01' }], tooMany],
  ['a lifted cap', [{ ktart: capped, zbanc: 'X', jbsc1: '10' }], tooMany],
  ['a closed month, before any hours', [{ jbsc1: '10' }, april, april], late('2024-05-07')],
  ['an hour of one digit', [{ beintime: '2024-05-20 5:20' }], format('2024-05-20 5:20')],
  ['a leap day', [span('2400-02-29 08:00', '2400-02-29 09:00')]],
  ['no leap day', [span('2100-02-28 08:00', '2100-02-29 09:00')], format('2100-02-29 09:00')],
  ['no span', [{ endtime: '2024-05-20 08:00' }], '对不起,开始时间2024-05-20 08:00不能大于结束日期2024-05-20 08:00,请重新输入!'],
  ['two blanks in the start', [{ beintime: '2024-05-20  05:20' }], '对不起,开始时间 2024-05-20  05:20 格式有误,请重新输入!'],
  ['two blanks in the end', [{ endtime: '2024-05-21  05:20' }], '对不起,结束时间 2024-05-21  05:20 格式有误,请重新输入!'],
  ['two months', [overnight], '开始日期与结束日期不在同一个月,请拆分为两条明细填写!'],
  ['the hours of all rows before the months', [overnight, { jbsc1: '10' }], tooMany],
])('checks the rows at approval: %s', async (_, rows, refusal) => {
  const { submit, said } = await open('approval', rows)
  expect([await submit(), said]).toEqual([!refusal, refusal ? [refusal] : []])
})

it('caps the hours before it compares them', async () => {
  const { submit, saved, formData } = await open('approval', [{ ktart: capped, jbsc1: '10' }])
  expect([await submit(), formData.uf_kq_jbhdzib[0].jbsc1]).toEqual([true, '8'])
  expect(JSON.stringify(saved)).toContain('jbsc1')
})

it("tells a row's overlap before the next row's deadline, and goes on when the server refuses to look", async () => {
  const overlapping = () => [{ flag: '请假', flowno: 'QJ1', begindate: '甲', enddate: '乙' }]
  const found = await open('approval', [{}, april], { overlapping })
  await found.submit()
  expect(found.said).toEqual(['对不起，流程无法提交，已存在请假单号:QJ1,(开始日期甲结束日期乙)与本次申请日期重叠,请确认后再提交!'])
  const refused = await open('approval', [{}], { overlapping: () => Promise.reject(new Error('refused')) })
  expect(await refused.submit()).toBe(true)
})

it.each([
  ['verification', 1],
  ['first-verification', 2],
])('of two late rows, %s tells %i', async (layoutid, count) => {
  const { submit, said } = await open(layoutid, [april, april])
  expect([await submit(), said]).toEqual([false, Array(count).fill(late('2024-05-06'))])
})

it('gives each row the level of its own person, and keeps one that is not found', async () => {
  const levels: Record<string, string> = { applicant: '60', p0: '20' }
  const lookups = { securityLevel: (person: string) => levels[person] }
  const { formData } = await open('verification', [{ seclevel: 30 }, { seclevel: 40 }], lookups, { reqman: 'applicant' })
  expect([formData, ...formData.uf_kq_jbhdzib].map(({ seclevel }) => seclevel)).toEqual(['60', '20', '40'])
})

it.each([
  ['2024-01-31', '2024-02-02'],
  ['2024-02-10', '2024-03-04'],
  ['2024-05-31', '2024-06-04'],
  ['2023-12-01', '2024-01-02'],
  ['', ''],
])('the calendar closes "%s" on "%s", counted either way', async (date, deadline) => {
  for (const name of ['secondWorkday', 'countedWorkday']) expect(await ask('getSingleFieldBySql', name, date)).toBe(deadline)
})

it.each([
  ['within a leave', 43, 0, 1],
  ['after it', 43, 2, 0],
  ['on a business trip', 41, 0, 0],
])('finds overlapping records: %s', async (_, person, days, count) => {
  const found = await ask('getTableRecordsBySql', 'overlapping', personId(person), `${inDays(days)} 18:30`, `${inDays(days)} 21:30`)
  expect(found).toHaveLength(count)
})

it("counts a record that belongs to no request, but not the request's own", async () => {
  const { requestid } = backend.sample('uf_kq_jbhdzb', 'approval')
  const [start, end] = ['2024-05-20 08:00', '2024-05-20 17:00']
  backend.db.define(`insert into v_kqsjhz (requestid, flowno, flag, reqman, begindate, enddate)
    values ('${requestid}', 'own', '加班', 'p0', '${start}', '${end}'), (null, 'loose', '请假', 'p0', '${start}', '${end}')`)
  expect(await ask('getTableRecordsBySql', 'overlapping', 'p0', start, end)).toMatchObject([{ flowno: 'loose' }])
})
