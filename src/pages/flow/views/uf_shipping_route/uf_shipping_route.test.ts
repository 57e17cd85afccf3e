import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('offers each end of a route the places under its own, and keeps what was chosen', async () => {
  const { edit, page, formData } = await openLayout(form, 'route-cities', {
    main: { sendcity: '', jcity: 'chosen', jcountry: '', rececity: 'hunan', scity: '', scountry: '' },
    endpoints: { getUnderSelectCodeInfoByPidList: ({ typeidAndPidList: [{ pid }] }) => ({ [pid]: [{ id: `in ${pid}`, objname: '市' }] }) },
  })
  await edit({ sendcity: 'hubei', rececity: '' })
  const offered = ['jcity', 'jcountry', 'scity', 'scountry'].map(key => page.sheet.item(key).list?.[0]?.id)
  expect([offered, formData.jcity]).toEqual([['in hubei', 'in hubei', 'in hunan', 'in hunan'], 'chosen'])
})

it('offers no provinces in place of cities while no place is chosen', async () => {
  const { page } = await openLayout(form, 'route-cities', {
    main: { sendcity: '', jcity: '' },
    endpoints: { getBusinessSelectCodeInfo: ({ typeids: [areas] }) => ({ [areas]: [{ id: 'hubei', objname: '湖北省' }] }) },
  })
  expect(['sendcity', 'jcity'].map(key => page.sheet.item(key).list?.length)).toEqual([1, 0])
})
