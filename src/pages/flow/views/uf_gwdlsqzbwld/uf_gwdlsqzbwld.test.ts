import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const scoring = '8a8acee27b33d562017b33f08e881d91'
const last = '8a8acee27bc33f8b017bc34faa5e06c9'
const scores = { educate2: '20', age: '20', experience: '20', innerexperience: '20', jxzx: '10', vote_name: '通过' }

it.each([
  [{}, { totalgrades: '90', passornot: '是', sfhe: 'stored' }],
  [{ vote_name: '不通过' }, { passornot: '否' }],
  [{ jxzx: '9.9' }, { totalgrades: '89', passornot: '否' }],
  [
    { age: '', jxzx: '40' },
    { totalgrades: 'stored', passornot: '否' },
  ],
  [{ pjdf: '0' }, { sfhe: 'stored' }],
  [{ pjdf: '77', nowgwzj: 'P5' }, { sfhe: '是' }],
  [{ pjdf: '77', nowgwzj: 'P6' }, { sfhe: '否' }],
  [{ pjdf: '80', nowgwzj: 'P6' }, { sfhe: '是' }],
  [{ age: '' }, { totalgrades: '', sfhe: '' }, '退回'],
])('assesses %o as %o', async (main, results, logtypename = '') => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename }] }) }
  const { formData } = await openLayout(form, scoring, { main: { ...scores, totalgrades: 'stored', sfhe: 'stored', ...main }, endpoints })
  expect(formData).toMatchObject(results)
})

it('takes the scores and the vote where the applicant is assessed, and the results follow', async () => {
  const { shown, edit, formData } = await openLayout(form, scoring, { main: { nowgwzj: 'M3' } })
  expect(shown().filter(key => key.endsWith('?'))).toEqual(['educate2?', 'age?', 'experience?', 'innerexperience?', 'jxzx?', 'vote?'])
  await edit(scores)
  expect(formData).toMatchObject({ totalgrades: '90', passornot: '是' })
  await edit({ age: '' })
  expect(formData).toMatchObject({ totalgrades: '', passornot: '否' })
})

it.each([
  [last, 'M1', 'dszsp suggest6 dgdate4'],
  [scoring, 'S3-II', 'dgdate3 dszsp suggest6 dgdate4'],
  ['8a8acee27bc33f8b017bc34b385203e3', 'P8', 'dgdate2 dszsp suggest6 dgdate4'],
  [last, 'P10', 'dlgwzjsjsp suggest3 dgdate2 dgdate4'],
  [last, 'M10', 'dlgwzjsjsp suggest3 dgdate2 dlgwszbmfzrsp suggest4 dgdate3 xtzxfzrpj suggest7 finaldgdate'],
  [last, 'M13', ''],
])('hides at %s for the grade %s: %s', async (layout, sqgwzj_name, hidden) => {
  const all = (await openLayout(form, layout)).shown()
  const left = (await openLayout(form, layout, { main: { sqgwzj_name } })).shown()
  expect(all.filter(key => !left.includes(key)).join(' ')).toBe(hidden)
})
