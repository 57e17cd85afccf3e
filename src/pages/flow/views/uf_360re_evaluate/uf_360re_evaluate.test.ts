import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('refuses an evaluation without a row until the approver writes one', async () => {
  const { edit, formData, submit, said, saved } = await openLayout(form, '8a8ad0b969497a1801694d99040f1a11')
  expect([await submit(), said]).toEqual([false, ['明细行数不能小于1条!']])
  await edit({ advantage: '协作主动' }, formData.uf_360_advantage[0])
  expect(await submit()).toBe(true)
  expect(saved).toMatchObject([[{ tablename: 'uf_360_advantage', operatetype: 'A' }]])
})
