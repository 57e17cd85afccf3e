import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const open = (main: object) =>
  openLayout(form, 'project-costs', { main: { xmmc: '调色系统', ...main }, tables: { uf_spxmtr: [{ id: 'row', trje: '5' }] } })

it.each([
  [yesNoLists.staff.yes, ['trje', 'gsbm', 'gsyj', 'xmnr']],
  [yesNoLists.staff.no, ['trje']],
  ['', ['trje']],
])('shows who bears the costs only when departments share them: %s', async (sfkbmft, columns) => {
  expect((await open({ sfkbmft })).shown('uf_spxmtr')).toEqual(columns)
})

it('asks whether a budget was approved', async () => {
  const { submit, said } = await open({ xmlxxs: '' })
  expect([await submit(), said]).toEqual([false, ['有无项目预算审批在手机上没有可选项，请登录电脑端办理']])
})

it('hides and empties the budget of a project that needs none', async () => {
  const { submit, saved, shown } = await open({ xmlxxs: '8a8acee272b57a330172bb25ea6c06ee', ywxmyssp: 'approved', glysxmlc: 'other' })
  expect(shown()).toEqual(['xmmc', 'xmlxxs', 'sfkbmft', 'uf_spxmtr'])
  expect(await submit()).toBe(true)
  expect(saved[0]!.map(valuesOf)).toEqual([{ id: 'main', ywxmyssp: '', glysxmlc: '' }])
})
