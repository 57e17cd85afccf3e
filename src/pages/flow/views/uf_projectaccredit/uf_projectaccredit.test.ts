import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['an empty one', '', () => '恒澜达涂料股份有限公司', '恒澜达涂料股份有限公司'],
  ['a stored one', '旧名称', () => '恒澜达涂料股份有限公司', '旧名称'],
  ['one that the server refuses to tell', '', () => Promise.reject(new Error('refused')), ''],
])('gives the letter the name of its company: %s', async (_, company2, optionName, name) => {
  const { formData, submit } = await openLayout(form, '8a8ad0b4663315e7016633cd96f66bf2', {
    main: { companyname: 'parent', company2 },
    lookups: { optionName },
  })
  expect([formData.company2, await submit()]).toEqual([name, true])
})
