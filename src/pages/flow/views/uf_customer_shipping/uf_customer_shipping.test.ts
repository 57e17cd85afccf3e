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
