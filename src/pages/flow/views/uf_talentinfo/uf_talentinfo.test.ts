import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const layout = '8a8acee277244dc3017738f5fbda6c2c'

it.each([
  [{ videourl: 'https://a.example/v' }, 'introduct', "<a href='https://a.example/v'>李四的自我介绍</a>"],
  [{ videourl: "http://a/'b", name: '<b>' }, 'introduct', "<a href='http://a/&#39;b'>&lt;b&gt;的自我介绍</a>"],
  [{ diplomaurl: 'https://a.example/d' }, 'diploma', `<img src='https://a.example/d' width="128" height="128" id="ext-gen126">`],
  [{ resumeurl: 'javascript:alert(1)' }, 'resume', 'stored'],
  [{ resumeurl: '' }, 'resume', 'stored'],
  [{ photourl: '' }, 'photo', 'stored'],
  [{ resumeurl: '' }, 'resume', 'stored', '退回'],
  [{ diplomaurl: '' }, 'diploma', 'stored', '退回'],
])('makes of %o the markup of %s', async (addresses, key, markup, logtypename = '') => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename }] }) }
  const documents = () => [{ name: '李四', ...addresses }]
  const { formData } = await openLayout(form, layout, { main: { [key]: 'stored' }, lookups: { documents }, endpoints })
  expect(formData[key]).toBe(markup)
})

it.each([
  ['resume', { resumeurl: 'https://a.example/r' }],
  ['introduct', { videourl: 'https://a.example/v' }],
  ['diploma', { diplomaurl: 'https://a.example/d' }],
])('shows %s no more once the candidate has taken it back', async (key, address) => {
  let documents: object = { name: '李四', ...address }
  const open = (stored: string, logtypename: string) => {
    const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename }] }) }
    return openLayout(form, layout, { main: { [key]: stored }, lookups: { documents: () => [documents] }, endpoints })
  }
  const made = (await open('', '提交')).formData[key]
  documents = { name: '李思', ...Object.fromEntries(Object.keys(address).map(column => [column, ''])) }
  expect([(await open(made, '提交')).formData[key], (await open(made, '退回')).formData[key]]).toEqual([made, ''])
})

it('saves the links, but not the remark', async () => {
  const lookups = { documents: () => [{ resumeurl: 'https://a.example/r' }] }
  const { edit, submit, saved } = await openLayout(form, layout, { main: { name: '李四', shuom: '' }, lookups })
  await edit({ shuom: '请先看简历' })
  await submit()
  expect(valuesOf(saved[0]![0]!)).toEqual({ id: 'main', resume: "<a href='https://a.example/r'>简历信息展示</a>" })
})

const { yes } = yesNoLists.staff
it.each([
  ['8a8ad0a038d53d3a0138d589b8b60065', yes, ['issaleman', 'zdxls', 'uf_xmxl']],
  ['8a8ad0a038d53d3a0138d54023200006', '', ['issaleman']],
  ['other', yes, []],
])('asks about sales in the centre %s, also when the documents cannot be had', async (systematic, issaleman, keys) => {
  const lookups = { documents: () => Promise.reject(new Error('refused')) }
  const { shown, submit } = await openLayout(form, layout, { main: { systematic, issaleman }, lookups })
  expect([shown().filter(key => /^(issaleman|zdxls|uf_)/.test(key)), await submit()]).toEqual([keys, true])
})
