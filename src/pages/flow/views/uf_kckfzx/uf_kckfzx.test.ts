import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [content, threeTotals, twoLevels] = [
  '8a8acee270d9c9f90170e0f6f3f21d6f',
  '8a8acee27642e01b017646ca6d4b23d4',
  '8a8ad0f863ca47d60163ce9bed796cec',
]
const design = { kcmb3: '20', kcjg3: '25', jxsj3: '22' }

it.each([
  [content, {}, { bxlpf: '8.9', zyxpf3: '7', ljxpf3: '9' }, { hzsxy: '24', zhdf: '12.00' }],
  [content, { hjbm1: 90.9 }, { bxlpf: '40', syxpf3: '45' }, { hzsxy: '85', zhdf: '87.50' }],
  [twoLevels, { hjbm1: 80, hjzx2: 90 }, design, { hjvltdx3: '67', zhdf: '76.00' }],
  [twoLevels, { hjbm1: 80, hjzx2: 91 }, design, { hjvltdx3: '67', zhdf: '76.25' }],
  [threeTotals, { hjbm1: 80, hzsxy: 91 }, { ...design, kjzz: '18' }, { hjvltdx3: '85', zhdf: '85.33' }],
  [threeTotals, { hjbm1: 80 }, { ...design, kjzz: '18' }, { hjvltdx3: '85', zhdf: '55.00' }],
])('%s with %j follows each score as it is entered', async (layout, main, scores, expected) => {
  const { edit, formData } = await openLayout(form, layout, { main })
  for (const [key, score] of Object.entries(scores)) await edit({ [key]: score })
  expect(formData).toMatchObject(expected)
})

it.each([
  ['', { zhdf: '85.50' }, '85.50'],
  ['saved with them', { bxlpf: 40, hzsxy: 40, zhdf: '60.00' }, ''],
])('keeps no score of entries that were taken back, but the combined one of an earlier node %s', async (_, stored, zhdf) => {
  const { edit, formData } = await openLayout(form, content, { main: { hjbm1: 80, ...stored } })
  await edit({ bxlpf: '41' })
  await edit({ bxlpf: '' })
  expect(formData).toMatchObject({ hzsxy: '', zhdf })
})

it('keeps the combined score of an earlier node while nothing is scored', async () => {
  const { submit, saved } = await openLayout(form, threeTotals, { main: { kcmc: '施工问题', hjbm1: 80, hzsxy: 91, zhdf: '85.50' } })
  expect([await submit(), saved]).toEqual([true, []])
})
