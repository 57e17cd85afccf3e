import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const refused = () => Promise.reject(new Error('refused'))
const found = {
  filedProject: () => [{ projectno: 'XM1', name: '东湖学校' }],
  filedCustomer: () => [{ customer: 'builder', customer_name: '东湖装饰', customercode: null }],
  programme: () => [{ projectno: 'FA1', name: '城南医院' }],
}
const stored = { title: '原标题', projectno: 'old', customer: 'former', customercode: '7' }

it.each([
  ['a filed project', 2, {}, { title: '项目完工确认流程-东湖学校', projectno: 'XM1', customer: 'builder', customercode: '' }],
  ['its customer alone', '2', { filedProject: refused }, { ...stored, customer: 'builder', customercode: '' }],
  ['the project alone', '2', { filedCustomer: () => Promise.reject(silence) }, { projectno: 'XM1', customer: 'former' }],
  ['a programme without a customer', '1', {}, { ...stored, title: '项目完工确认流程-城南医院', projectno: 'FA1' }],
  ['neither kind', '', {}, stored],
])('takes over %s', async (_, flag, lookups, values) => {
  const { formData, submit } = await openLayout(form, 'project-and-customer', {
    main: { ...stored, flag },
    lookups: { ...found, ...lookups },
  })
  expect(formData).toMatchObject(values)
  expect(await submit()).toBe(true)
})

it('keeps nothing of the former project when the request has come back for another', async () => {
  const records = [{ fnodename: '复核', foperateid: 'other', foperatename: '李四', logtypename: '退回', fremark: '请更正' }]
  const { formData } = await openLayout(form, 'project-and-customer', {
    main: { ...stored, flag: 1 },
    lookups: { programme: found.programme },
    endpoints: { getFlowApproveRecords: () => ({ records }) },
  })
  expect(formData).toMatchObject({ title: '项目完工确认流程-城南医院', projectno: 'FA1', customer: '', customercode: '' })
})
