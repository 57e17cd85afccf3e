import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { purposes } from '.'

it.each([
  [purposes.supporting, '配套物料的使用照片（使用SFA拍照）'],
  ['other', ''],
])('tells the proof for purpose %s and saves nothing', async (purpose, proof) => {
  const { formData, shown, submit, saved } = await openLayout(form, '8a8ad0de622e339f01625086dc585965', { main: { purpose, amount: '9' } })
  expect([formData.appendCfg, shown().includes('appendCfg'), await submit(), saved]).toEqual([proof, !!proof, true, []])
})

it('offers the cities of another province and keeps the chosen one', async () => {
  const list = [{ id: 'changsha', objname: '长沙市' }]
  const { page, formData, edit } = await openLayout(form, '8a8acea860905fb70160ac8ee39e0e93', {
    main: { addprovince: 'fujian', addcity: 'putian' },
    endpoints: { getUnderSelectCodeInfoByPidList: () => ({ hunan: list }) },
  })
  await edit({ addprovince: 'hunan' })
  expect([page.sheet.item('addcity').list, formData.addcity]).toEqual([list, 'putian'])
})
