import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const amounts = 'ctrmoney pay suppid notpay'
const cases: [type: string, keys: string][] = [
  ['8a8ad0a03ab9ea38013abb2e70560c14', `${amounts} prjname prjarea prjkgdate prjjgdate prjystk`],
  ['8a8ad0953fe0c9e4013fe54f99a00f15', 'uf_stock_ctrcheck_sub2'],
  ['8a8ad0a03ab9ea38013abb2e70560c16', `${amounts} carryman carryplace carrybegindate carrytype carryenddate carrymoney`],
  [
    '8a8ad0a03ab9ea38013abb2e70560c17',
    `${amounts} rentplace rentfloor rentused rentyuemoney rentarea rentmoney rentbegindate rentenddate cqz`,
  ],
  ['8a8ad0a03ab9ea38013abb543121107d', `${amounts} postertype posterdealer posternature postercontent posterserve`],
  ['8a8ad0a03ab9ea38013abb2e70560c13', `${amounts} uf_stock_ctrcheck_sub2`],
  ['8a8ad0953fe0c9e4013fe54f99a00f14', amounts],
  ['', amounts],
]

it.each(cases)('opens with the fields of type "%s", and follows every other choice', async (stored, keys) => {
  const { shown, edit } = await openLayout(form, 'contract-type', { main: { ctrtype: stored } })
  expect(shown().join(' ')).toBe(`ctrtype? ${keys}`)
  for (const [ctrtype, keys] of cases) {
    await edit({ ctrtype })
    expect(shown().join(' ')).toBe(`ctrtype? ${keys}`)
  }
})
