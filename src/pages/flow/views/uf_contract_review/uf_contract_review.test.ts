import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const open = (contracttype: string) => openLayout(form, 'by-contract-type', { main: { contracttype, amount: 100 } })

it.each([
  ['8a8ad0a039b8615c0139bd4c25a407f7', ['uf_contract_products']],
  ['8a8ad0a039b8615c0139bd4c25a407f8', ['uf_contract_checktype']],
  ['8a8ad0a03d391c2b013d3a61dc2434a6', ['headquarters']],
  ['', []],
])('shows the parts of its type, and asks for no project: %s', async (type, parts) => {
  const { shown, submit } = await open(type)
  expect([shown(), await submit()]).toEqual([['amount', 'contracttype', ...parts], true])
})

it('wants the name of an engineering project', async () => {
  const { shown, submit, said } = await open('8a8ad0a03c95ce9f013cec1705730e04')
  expect(shown()).toEqual(expect.arrayContaining(['profittotal', 'uf_contract_project', 'uf_contract_cost', 'uf_contract_material']))
  expect([await submit(), said]).toEqual([false, ['请输入工程名称']])
})
