import { expect, it } from 'vitest'
import { BOSS_HUMRES_ID } from '@/config/constants'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['3月', '林浩', [4]],
  ['11月', '林浩', [12]],
  ['12月', '林浩', [1]],
  ['2023年03月', '林浩', [4]],
  ['7', '林浩', [8]],
  ['', '林浩', []],
  ['3月', '', []],
])('reminds of the deadline for %j and %j', async (remounth_name, reqman_name, months) => {
  const { said } = await openLayout(form, 'reminder', { main: { remounth_name, reqman_name } })
  expect(said).toEqual(months.map(month => `温馨提示：您需在${month}月5日前完成与林浩的绩效面谈和面谈记录`))
})

it.each([
  ['reminder', 'me', ['面对面沟通', '电话沟通']],
  ['interview-type', 'me', ['面对面沟通', '电话沟通']],
  ['reminder', BOSS_HUMRES_ID, ['书面沟通']],
])('limits the kinds of interview at %s for %s, however late the list comes', async (layout, id, offered) => {
  async function getBusinessSelectCodeInfo() {
    await new Promise(resolve => setTimeout(resolve, 5))
    return { '8a8acea865a4807b0165a4c478db0056': [{ id: 'written', objname: '书面沟通' }] }
  }
  const { page } = await openLayout(form, layout, { userInfo: { id }, endpoints: { getBusinessSelectCodeInfo } })
  expect(page.sheet.item('interviewtype').list!.map(({ objname }) => objname)).toEqual(offered)
})

it('requires the record only while an interview is needed', async () => {
  const main = { sfxymt: '8a8ad0de65a6e4be01661f2203f50091' }
  const { edit, shown } = await openLayout(form, '8a8acea865663f1401657554f7010b5c', { main })
  expect(shown().slice(-3)).toEqual(['byczwt!', 'summary!', 'workplan!'])
  await edit({ sfxymt: 'no' })
  expect(shown().slice(-3)).toEqual(['byczwt?', 'summary?', 'workplan?'])
})
