import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('keeps what was entered before any type was chosen, also after a return', async () => {
  const main = { pandianleixing: '', ckpdykbl: '1', rjpdshbl: '2' }
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ logtypename: '退回' }] }) }
  const { page, formData } = await openLayout(form, 'count-type', { main, endpoints })
  expect([page.arrived!.isReturned, formData]).toMatchObject([true, main])
})

it('keeps and requires only the difference of the type of count', async () => {
  const main = { pandianleixing: '8a8ad0de6628dc2c0166a0289fcd11f4', ckpdykbl: '1', rjpdshbl: '2', cjpykjdz: '3' }
  const types = [{ id: main.pandianleixing, objname: '仓库盘点' }]
  const optionsBeside = ([known]: string[]) => types.map(type => ({ known, ...type }))
  const { edit, shown, formData, page } = await openLayout(form, 'count-type', { main, lookups: { optionsBeside } })
  expect(page.sheet.item('pandianleixing').list).toEqual(types)
  const differences = () => [...shown().slice(1), formData.ckpdykbl + formData.rjpdshbl + formData.cjpykjdz]
  expect(differences()).toEqual(['ckpdykbl!', 'rjpdshbl', 'cjpykjdz', '123'])
  await edit({ pandianleixing: '8a8ad0de6628dc2c0166a0289fcd11f3' })
  await edit({ cjpykjdz: '4' })
  expect(differences()).toEqual(['ckpdykbl', 'rjpdshbl', 'cjpykjdz!', '4'])
  await edit({ pandianleixing: '8a8ad0de6628dc2c0166a0289fcd11f5' })
  expect(differences()).toEqual(['ckpdykbl', 'rjpdshbl!', 'cjpykjdz', ''])
  await edit({ rjpdshbl: '5' })
  await edit({ pandianleixing: '' })
  expect(differences()).toEqual(['ckpdykbl?', 'rjpdshbl?', 'cjpykjdz?', ''])
})
