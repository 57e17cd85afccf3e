import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import { centres } from '../shared/ids'
import form from '.'

const { yes, no } = yesNoLists.standard
const thirdArea = '8a8ad0ff7ee1db41017f2fea6cf37fb9'
const wrongArea = '所属区域不能为零售中心或者大客户中心!'
const ordering = '8a8acee27bed8fd6017bf164a6af6242'

it.each([
  ['8a8ad0007d26f91d017d30f55c7e0feb', { area: centres.retail }, [], [wrongArea]],
  ['8a8ad0007d26f91d017d30f55c7e0feb', { area: thirdArea }, [], []],
  ['8a8acee2830dd4a701831226d4e05b18', { area: thirdArea }, [], [wrongArea]],
  [ordering, { iforder: yes }, [], ['请至少输入一条客户消费明细信息']],
  [ordering, { iforder: yes }, [{ id: 'a', wlname: '底漆' }], []],
  [ordering, { iforder: no }, [], []],
])('%s checks %o', async (layout, main, uf_bu_sub, refusals) => {
  const { submit, said } = await openLayout(form, layout, { main: { linkman: '王', ...main }, tables: { uf_bu_sub } })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
