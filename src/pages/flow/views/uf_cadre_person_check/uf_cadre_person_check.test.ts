import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { reverseChecks } from './fields'

async function score(main: object, entered: Record<string, string>) {
  const { edit, formData } = await openLayout(form, '8a8acee27a1906a4017a192f5cf30ee1', { main })
  await edit(entered)
  return formData
}

it.each([
  ['', '', '90', '90', '卓越', '9'],
  ['', '', '60', '60', '合格', '6'],
  ['', '', '59.5', '59.5', '不合格', '5.95'],
  ['', '', '120', '100', '卓越', '10'],
  ['', '', '', '', '', '0'],
  ['70', '', '90', '80', '优秀', '8'],
  ['70', '71', '71', '70.67', '良好', '7.067'],
  ['70', '', '0', '55', 'stored', '1'],
  ['70', '', '', '55', 'stored', '1'],
  ['70', '0', '90', '80', '优秀', '8'],
  ['0', '0', '90', '90', '卓越', '9'],
  ['', '80', '90', '55', 'stored', '1'],
])('combines a dimension: higher level %j, leaders %j, human resources %j', async (higher, cantonal, hr, combined, grade, checkresult) => {
  const stored = { humanresourcesleadership: '1', finalleadership: '55', leadershiplevel_name: 'stored', checkresult: '1' }
  const formData = await score(
    { ...stored, higherleadership: higher, cantonalleadersleadership: cantonal },
    { humanresourcesleadership: hr },
  )
  expect(formData).toMatchObject({ finalleadership: combined, leadershiplevel_name: grade, checkresult, reversecheckresult: '' })
})

it('grades work results by the score of human resources', async () => {
  expect(await score({ higherworkresults: 70 }, { humanresourcesworkresults: '90' })).toMatchObject({
    finalworkresults: '80',
    workresultslevel: '8a8acee27a12cf2c017a12eba4670977',
    checkresultdesc: '不合格',
  })
})

it.each([
  ['100', '不存在', '不存在'],
  ['101', '一定程度存在', '不存在'],
  ['85', '一定程度存在', '一定程度存在'],
  ['84', '存在', '一定程度存在'],
  ['0', '', '存在'],
])('grades an item of the reverse check and its category: %s', async (entered, grade, category) => {
  const others = Object.fromEntries(reverseChecks.map(({ combined }) => [combined, 100]))
  expect(await score(others, { humanresourceautonomy2: entered })).toMatchObject({
    autonomy2: entered,
    autonomy2level_name: grade,
    reversecheckresult: String((1400 + Number(entered)) / 15),
    reversecheckresultdesc: `文化认同：不存在，战略定力：不存在，职责担当：不存在，工作能力：不存在，工作自律：${category}`,
    checkresult: '',
  })
})

it('tells no categories for a reverse check of 0', async () => {
  const formData = await score({ reversecheckresultdesc: '文化认同：存在' }, { humanresourcescultural1: '0' })
  expect(formData).toMatchObject({ reversecheckresult: '0', reversecheckresultdesc: '' })
})
