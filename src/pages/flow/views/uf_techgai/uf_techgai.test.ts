import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee26d7bc114016d7fac00cd083a', ['请输入品牌名称']],
  ['8a8acee26d7bc114016d7fac00cd083b', []],
  ['', []],
])('asks for the brand only where one is concerned: "%s"', async (brandflag, refusals) => {
  const { submit, said } = await openLayout(form, '8a8ad0944fd5406a014ff2df762a5eaa', {
    main: { project: '压盖改造', amount: '80000', brandflag },
  })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
