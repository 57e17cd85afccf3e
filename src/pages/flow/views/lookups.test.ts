import { existsSync } from 'node:fs'
import { afterAll, expect, onTestFinished, test, vi } from 'vitest'
import { makeCatalogue } from '@gateway/catalogue'
import { makeBackend } from '@gateway/direct'
import { faults } from '@gateway/folder'
import { forms } from '@gateway/forms'
import { anyLayout, type Form, isServerId } from '@/flow/definition/form'

const backend = makeBackend()
afterAll(() => backend.close())
const { lookups } = makeCatalogue()

test('every folder loads, and none contradicts another', () => expect([...faults]).toEqual([]))

test.each(lookups.map(lookup => [`${lookup.form}.${lookup.name}`, lookup] as const))('%s fits the tables', (_, { statement, values }) => {
  expect(backend.db.all(`explain ${statement.replaceAll(/\bin \?/g, 'in (?)')}`, ...values.map(() => ''))).not.toEqual([])
})

test('no statement takes the date from outside the database', () => {
  onTestFinished(() => void vi.useRealTimers())
  vi.setSystemTime('2001-02-03 04:05')
  expect(makeCatalogue().lookups).toEqual(lookups)
})

test('every update has a layout to run at, and a test beside it', () => {
  const isLoose = ({ form, layouts }: (typeof lookups)[number]) =>
    layouts && !(layouts.length && existsSync(`${import.meta.dirname}/${form}/updates.test.ts`))
  expect(lookups.filter(isLoose).map(({ form, name }) => `${form}.${name}`)).toEqual([])
})

test('no sum leaves the database with what binary fractions add to it', () => {
  const unrounded = lookups.filter(({ statement }) => /\b(sum|total|avg)\(/i.test(statement) && !statement.includes('round('))
  expect(unrounded.map(({ form, name }) => `${form}.${name}`)).toEqual([])
})

test('a layout whose id is missing says what its node is for', () => {
  const isUntold = (form: Form<any, any>) => (id: string) => !isServerId(id) && id !== anyLayout && !form.taskOf(id)
  expect([...forms.values()].flatMap(form => form.layoutids.filter(isUntold(form)).map(id => `${form.table} ${id}`))).toEqual([])
})
