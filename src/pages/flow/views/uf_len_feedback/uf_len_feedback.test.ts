import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  [[69, 70, 70, 70], '不合格', '否', true],
  [[70, 70, 70, 70], '合格', '是', true],
  [[79.99, 80, 80, 80], '合格', '是', true],
  // Exactly 80, which binary fractions make 79.99999999999999.
  [[50, 77, 98, 74], '良好', '是', true],
  [[90, 90, 90, 90], '优秀', '是', true],
  [[100, 0, 0, '0.00'], '不合格', '否', false],
  [[90, 90, 90, ''], '', '', false],
  [[90, 90, 90, ' '], '', '', false],
  [[90, '免修', 90, 90], '', '', true],
])('grades the results %j', async (results, grade, pass, submitted) => {
  const main = Object.fromEntries(results.map((result, n) => [`len${n + 1}result`, result]))
  const { formData, submit, said } = await openLayout(form, 'grading', { main })
  expect([formData.result_name, formData.ispass_name]).toEqual([grade, pass])
  expect([await submit(), said]).toEqual([submitted, submitted ? [] : ['各科成绩不允许为空']])
})

it('takes the missing result alone, and grades with it', async () => {
  const main = { len1result: '90', len2result: '', len3result: '90', len4result: '90' }
  const { shown, edit, submit, formData } = await openLayout(form, 'grading', { main })
  expect(shown().filter(key => key.endsWith('?'))).toEqual(['len2result?'])
  await edit({ len2result: '80' })
  expect([formData.result_name, formData.ispass_name, await submit()]).toEqual(['良好', '是', true])
})
