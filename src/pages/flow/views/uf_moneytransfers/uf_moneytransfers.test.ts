import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const company = (n: number) => `8a8ad09449e0222b0149e5e2cc0313f${n}`
const type = (end: string) => `8a8ad094498374170149880ce194${end}`

it.each([
  ['within any company', 'other', 'other', type('117e')],
  ['7 to 8', company(7), company(8), type('117f')],
  ['7 to 9', company(7), company(9), type('1180')],
  ['8 to 7', company(8), company(7), type('1181')],
  ['9 to 7', company(9), company(7), type('1182')],
  ['a pair without a type of its own', company(8), company(9), 'chosen'],
])('classifies a transfer %s', async (_, pcompany, rcompany, choicetype) => {
  const { formData } = await openLayout(form, 'classification', {
    main: { pcompany, rcompany, choicetype: 'chosen' },
    lookups: { optionName: option => `name of ${option}` },
  })
  expect(formData).toMatchObject({ choicetype, choicetype_name: `name of ${choicetype}` })
})

it('leaves the type alone while a company is missing', async () => {
  const main = { id: 'main', requestid: 'request', pcompany: company(7), choicetype: 'chosen', choicetype_name: '已选' }
  const { formData } = await openLayout(form, 'classification', { main })
  expect(formData).toMatchObject(main)
})
