import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('asks for the buyer and his department, and saves nothing else', async () => {
  const { submit, edit, said, saved } = await openLayout(form, '8a8ad0204c58b1ee014c68540e400503')
  await submit()
  await edit({ buyer: 'b', buyer_name: '李四' })
  await submit()
  expect(said).toEqual(['请选择采购员', '请选择采购员所属部门'])
  await edit({ buyerdept: 'd', buyerdept_name: '采购部' })
  expect(await submit()).toBe(true)
  expect(saved.map(sets => sets.map(({ columns }) => columns.map(column => Object.keys(column)[1])))).toEqual([
    [['id', 'buyer', 'buyerdept']],
  ])
})
