// @vitest-environment node
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import form from '.'
import * as lookups from './lookups.server'

const backend = makeBackend(form)
afterAll(() => backend.close())

function transportZone(county: string, city: string) {
  const { text, values } = lookups.transportZone(county, city)
  return backend.db.all(text, ...(values as string[]))
}

it.each([
  ['南京市', '江宁区', 'Z320115', '江苏省南京市江宁区'],
  ['南京市', '六合区', 'Z320100', '江苏省南京市南京市'],
  ['南京市', '', 'Z320100', '江苏省南京市南京市'],
  ['苏州市', '吴江区', 'stored', 'stored'],
])('finds the zone of %s%s', async (city, country, tranarea, tranareaname) => {
  const main = { province: '江苏省', city, country, tranarea: 'stored', tranareaname: 'stored' }
  const { formData } = await openLayout(form, '8a8ad0205653d898015673749cd8793a', { main, lookups: { transportZone } })
  expect(formData).toMatchObject({ tranarea, tranareaname })
})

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
