import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const short = '失效日期与生效日期间隔较短,请确认是否已选好！若已选好，请忽略此提示！'

it.each([
  ['2024-02-01', '2024-01-31', '2024-01-01', ['申请日期不能大于生效日期!']],
  ['2024-01-31', '2024-01-31', '2024-01-30', ['生效日期不能大于失效日期！']],
  ['', '2024-01-31', '2024-01-31', [short]],
  ['2024-01-01', '2024-01-31', '2024-02-07', [short]],
  ['2024-01-01', '2024-01-31', '2024-02-08', []],
  ['2024-02-01', '2024-01-31', '', []],
])('warns once and goes on: applied %s, valid from %s to %s', async (reqdate, effectdate, enddate, warnings) => {
  const { edit, submit, said } = await openLayout(form, '8a8ad094401b4d8801401f080cbf0223', {
    main: { reqdate, content: '满赠', amount: '5000' },
  })
  await edit({ effectdate, enddate })
  expect([await submit(), said]).toEqual([true, warnings])
})
