import { expect, it } from 'vitest'
import { each } from '@/flow'
import { openLayout } from '@/flow/testing'
import { areaProject, companyProject } from '../shared/research'
import form from '.'

it.each([
  ['engineer-review', companyProject, ['engineercompany']],
  ['engineer-assignment', '', []],
  ['area-flag', areaProject, ['engineerarea?', 'enareaid']],
  ['area-flag', companyProject, ['engineercompany?']],
])('%s shows the engineers of the flag %s', async (layout, areaflag, keys) => {
  const { shown } = await openLayout(form, layout, { main: { areaflag, enareaid: '10231' } })
  expect(shown().filter(key => /^(engineerarea|enareaid|engineercompany)/.test(key))).toEqual(keys)
})

it.each([
  ['402881e70be6d209010be75668750014', ['confirm1!', 'confirm2!', 'confirm3!', 'confirm4!']],
  ['8a8ad0f85673a52c015673d8d5f921b6', ['confirm2!']],
  ['me', []],
])('asks %s for his confirmations', async (id, keys) => {
  const { shown } = await openLayout(form, 'engineer-confirmation', {
    main: each(['confirm1', 'confirm2', 'confirm3', 'confirm4'], ''),
    userInfo: { id },
  })
  expect(shown().filter(key => key.startsWith('confirm'))).toEqual(keys)
})
