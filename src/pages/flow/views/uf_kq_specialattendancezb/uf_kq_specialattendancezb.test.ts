import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('refuses a day of a closed month, in its own words', async () => {
  const { submit, said } = await openLayout(form, 'filing-deadline', {
    tables: { uf_kq_specialattendancezib: ['2024-03-01', '2024-02-29'].map(bkrq => ({ id: bkrq, bkrq })) },
    lookups: { serverDate: () => '2024-03-05', secondWorkday: () => '2024-03-04' },
  })
  expect([await submit(), said]).toEqual([
    false,
    ['对不起，流程无法提交，请在下一个月的第二个工作日2024-03-04前发起并审核完上个月考勤流程！'],
  ])
})
