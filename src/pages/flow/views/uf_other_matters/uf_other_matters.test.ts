import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const reason = '年会'

it.each([
  ['100.00', []],
  ['100.01', ['拆分比率总和不能超过100%!']],
  ['99.99', ['拆分比率总和小于100%!']],
  ['', ['拆分比率总和小于100%!']],
  ['全部', ['拆分比率总和(%)不正确']],
])('splits exactly the whole: %s', async (cfblzh, refusals) => {
  const { submit, said } = await openLayout(form, 'split-ratio', { main: { reason, cfblzh } })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it.each([
  ['周敏', () => '周敏'],
  ['', () => Promise.reject(silence)],
])('shows the reviewer as "%s", and empties him and the flag', async (name, personName) => {
  const { formData, submit, saved } = await openLayout(form, 'reviewer-name', {
    main: { reason, dqshr: 'p', issm: '1' },
    lookups: { personName },
  })
  expect([formData.dqshrname, await submit()]).toEqual([name, true])
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', dqshr: '', issm: '' }])
})

it.each([
  ['city-and-country', ['city', 'country']],
  ['country-and-city', ['country', 'city']],
  ['city-and-address', ['city', 'address']],
])('offers the places of the province last chosen, and keeps the choices: %s', async (layout, keys) => {
  const places = [{ id: 'haikou', objname: '海口市' }]
  const { page, formData, edit } = await openLayout(form, layout, {
    main: { city: 'changsha' },
    endpoints: { getUnderSelectCodeInfoByPidList: () => ({ hainan: places }) },
  })
  for (const province of ['hainan', '']) await edit({ province })
  expect([keys.map(key => page.sheet.item(key).list), formData.city]).toEqual([[places, places], 'changsha'])
})

it('offers no province as a city while none is chosen', async () => {
  const provinces = [{ id: 'hainan', objname: '海南省' }]
  const { page } = await openLayout(form, 'city-and-address', {
    endpoints: { getBusinessSelectCodeInfo: ({ typeids: [places] }) => ({ [places]: provinces }) },
  })
  expect(['province', 'city', 'address'].map(key => page.sheet.item(key).list)).toEqual([provinces, [], []])
})
