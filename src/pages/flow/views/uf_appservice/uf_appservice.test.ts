import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const citiesOf = (province: string) => [{ id: `capital of ${province}`, objname: '省会' }]

it.each([
  ['zhejiang', 'zhejiang'],
  ['', 'jiangsu'],
  ['unanswered', 'jiangsu'],
])('offers, when the province becomes "%s", the cities of %s', async (province, offered) => {
  const endpoints = {
    getUnderSelectCodeInfoByPidList({ typeidAndPidList: [{ pid }] }: any) {
      if (pid === 'unanswered') throw silence
      return { [pid]: citiesOf(pid) }
    },
  }
  const { page, edit, formData, submit } = await openLayout(form, 'choose-city', {
    main: { province: 'jiangsu', city: 'suzhou' },
    endpoints,
  })
  await edit({ province })
  expect(['city', 'cityselect'].map(key => page.sheet.item(key).list)).toEqual([citiesOf(offered), citiesOf(offered)])
  expect([formData.city, await submit()]).toEqual(['suzhou', true])
})

it('offers no provinces as cities while none is chosen', async () => {
  const provinces = [{ id: 'jiangsu', objname: '江苏省' }]
  const endpoints = { getBusinessSelectCodeInfo: ({ typeids: [areas] }: any) => ({ [areas]: provinces }) }
  const { sheet } = (await openLayout(form, 'choose-city', { endpoints })).page
  expect(['province', 'city', 'cityselect'].map(key => sheet.item(key).list)).toEqual([provinces, [], []])
})
