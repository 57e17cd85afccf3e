import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('wants somebody to answer for every module, and adds his row', async () => {
  const main = { gsmk: 'a,b' }
  const { page, submit, edit, formData, said, saved } = await openLayout(form, '8a8acee278555c55017858af214a770e', { main })
  expect(await submit()).toBe(false)
  expect(said).toEqual(['需优化流程建议表-子表 第1行中归属职能组负责人必填'])
  await edit({ fzr: 'p', fzr_name: '王五' }, formData.uf_yhjy_sub[0])
  await page.addRow('uf_yhjy_sub')
  await edit({ fzr: 'q', fzr_name: '赵六' }, formData.uf_yhjy_sub[1])
  expect(await submit()).toBe(true)
  expect(saved[0]!.map(({ tablename, operatetype }) => tablename + operatetype)).toEqual(['uf_yhjy_subA', 'uf_yhjy_subA'])
})
