import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('tells the date that was asked for, and wants one', async () => {
  const { said, edit, submit } = await openLayout(form, '8a8acee281c6df2f0181cc6d84275ca9', { main: { topdate: '2024-06-30' } })
  await edit({ topdate: '' })
  expect(await submit()).toBe(false)
  expect(said).toEqual(['该文档申请置顶至:【2024-06-30】,如需调整,请修改置顶日期', '请选择置顶日期'])
})
