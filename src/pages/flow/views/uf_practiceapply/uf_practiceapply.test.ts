import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { factories, prefixes } from './factories'

const { yes, no } = yesNoLists.staff
const answers = (shown: string[]) => shown.filter(key => /(apply|reason|person|(?<!application)date)[!?]?$/.test(key)).join(' ')
const decision = (shown: string[]) => shown.filter(key => /sigopinion|applicabledep/.test(key)).join(' ')

it('asks each factory for its own reason, or for who does it by when', async () => {
  for (const factory of prefixes) {
    const { shown, edit, formData } = await openLayout(form, factories[factory].layout)
    const asked = () => answers(shown()).replaceAll(new RegExp(`\\b${factory}`, 'g'), '')
    expect(asked(), factory).toBe(factory === 'pt' ? 'apply? person? date?' : 'apply? person! date!')
    await edit({ [`${factory}apply`]: no, [`${factory}reason`]: '没有该工序' })
    expect(asked(), factory).toBe(factory === 'hbyc' ? 'apply? reason! date?' : 'apply? reason!')
    await edit({ [`${factory}apply`]: yes })
    expect([asked(), formData[`${factory}reason`]], factory).toEqual(['apply? person! date!', '没有该工序'])
  }
})

it.each([
  ['8a8acee272e64e500172ea216a791ecd', 'applicabledep? sigopinion?', 'applicabledep!'],
  ['8a8acee272e64e500172ea2f090c201d', 'sigopinion?', 'applicabledep!'],
  ['8a8acee272e64e500172ea39506220a4', 'sigopinion?', 'applicabledep?'],
  ['8a8acee272e64e500172ea3db14520df', 'applicabledep sigopinion?', 'applicabledep'],
])('%s follows the decision to terminate', async (layout, terminated, goingOn) => {
  const { shown, edit } = await openLayout(form, layout, { main: { iftermination: yes } })
  expect(decision(shown())).toBe(terminated)
  await edit({ iftermination: no })
  expect(decision(shown())).toBe(goingOn)
})

const { pt, sc, fj } = factories
const listed = () => [pt, sc].map(({ option }) => ({ id: option, objname: '平塘工厂' }))
const applicabledep = [pt.option, fj.option].join()
const first = '8a8acee272e51bca0172e5bc3eef3b7e'
const group = 'ptapply ptreason ptperson ptdate'
it.each([
  ['those both chosen and listed', first, no, listed, group],
  ['none of a terminated application', first, yes, listed, ''],
  ['also when it is being terminated', '8a8acee272e64e500172ea39506220a4', yes, listed, group],
  ['none without the list', '8a8acee272e64e500172ea3db14520df', no, () => Promise.reject(silence), ''],
])('shows the answers of factories: %s', async (_, layout, iftermination, optionsOf, expected) => {
  const { shown, submit, page } = await openLayout(form, layout, { main: { iftermination, applicabledep }, lookups: { optionsOf } })
  expect(answers(shown())).toBe(expected)
  if (expected) expect(page.sheet.item('ptperson').label).toBe('平塘工厂负责人')
  expect(await submit()).toBe(true)
})
