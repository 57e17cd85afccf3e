// @vitest-environment node
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { nameOf } from '@gateway/tables/companyPeople'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { sample } from './sample.server'

const counting = '8a8acee26db8bf9f016dbf34fe892baf'
const backend = makeBackend(form)
afterAll(() => backend.close())

const { requestid } = backend.sample(form.table, counting)
const open = (users: string, getTableRecordsBySql: (body: object) => unknown) =>
  openLayout(form, counting, { main: { assetname: '电脑', amount: '6000', users, tripcounts: '旧' }, endpoints: { getTableRecordsBySql } })
const askServer = async (body: object) => (await backend.as('demo').call('getTableRecordsBySql', { ...body, requestid })).data

it('counts the finished trips of this year and the last, each person once', async () => {
  const users = String(sample.main!.users)
  const { formData } = await open(`${users},,${users},nobody`, askServer)
  const [name, year] = [nameOf(41).objname, new Date().getFullYear()]
  expect(formData.tripcounts.split(',').toSorted()).toEqual([`${name}_${year - 1}年_出差次数2`, `${name}_${year}年_出差次数1`])
})

it.each([
  ['empties the count when nobody is named', askServer, ''],
  ['keeps it when no answer comes', () => Promise.reject(silence), '旧'],
])('%s', async (_, answer, count) => {
  const { formData, submit } = await open('', answer)
  expect([formData.tripcounts, await submit()]).toEqual([count, true])
})
