import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout, silence } from '@/flow/testing'
import { contactKinds } from '../shared/dealerAssessments'
import form from '.'

const sales = '8a8acee2791e57ff0179208825713bd0'
const province = '8a8ad0f85673a52a015673c7708a0448'
const anyDepartment = '8a8ad0944d50e11f014d5b7742340811'
const waterproof = '8a8ad0f85f6bfa39015f702cecdf11d0'
const text = (length: number) => '评'.repeat(length)
const refused = () => Promise.reject(new Error('refused'))
const outcome = (refusal: string) => (refusal ? [false, [refusal]] : [true, []])

it.each([
  [sales, {}, [50], ''],
  [sales, { xymdpgyj: '' }, [], '销售经理现有门店评估意见不能少于20字!'],
  [sales, { khtdpgyj: text(19) }, [], '销售经理客户团队评估意见不能少于20字!'],
  [sales, {}, [50, 0], '美丽乡村分部主管拜访表第2行拜访考察工作详细内容不能少于50字!'],
  [province, { xymdpgyj: '' }, [0, 50], ''],
  [province, { fbzgpgyj: text(49) }, [], '销售经理分布主管评估意见不能少于50字!'],
  [province, { sqpgyj: text(19) }, [10], '省区经理评估意见不能少于20字!'],
  [province, {}, [0, 49], '美丽乡村省区经理拜访表第2行拜访考察工作详细内容不能少于50字!'],
  ['8a8ad0205aa787bb015aa799759f038e', { regionpg: text(49) }, [], '省区经理评估字数不能少于50个字'],
  ['8a8ad0f86ae94a96016aed7bc1f356be', {}, [], '城市经理评估字数不能少于50个字!'],
])('measures opinions and visits, case %#', async (layout, main, lengths, refusal) => {
  const visits = lengths.map((length, n) => ({ id: `visit-${n}`, store: '一店', bfnr: text(length) }))
  const { submit, said } = await openLayout(form, layout, {
    main: { xymdpgyj: text(20), xszclpgyj: text(20), khtdpgyj: text(20), fbzgpgyj: text(50), ...main },
    tables: { [layout === sales ? 'uf_furniture_mlxc_fbzg' : 'uf_furniture_mlxc_sqjl']: visits },
  })
  expect([await submit(), said]).toEqual(outcome(refusal))
})

const runningIn = (createdept: string) => () => [{ id: 'other', createdept }]
it.each([
  [anyDepartment, runningIn('south'), false, ['该客户已在审批中,请勿重复操作!']],
  [anyDepartment, refused, true, []],
  [anyDepartment, () => Promise.reject(silence), false, []],
  [waterproof, runningIn('north'), false, ['该客户已在审批中，请勿重复操作！']],
  [waterproof, runningIn('south'), true, []],
  [waterproof, () => Promise.reject(silence), true, []],
])('refuses a customer who is in approval already, case %#', async (layout, runningAssessments, passes, told) => {
  const { submit, said } = await openLayout(form, layout, {
    main: { custname: 'dealer', createdept: 'north' },
    lookups: { runningAssessments },
  })
  expect([await submit(), said]).toEqual([passes, told])
})

it.each([
  [contactKinds.person, '联系人:刘 联系电话:139'],
  [contactKinds.phone, '联系电话:139'],
  [contactKinds.name, '客户名称:诚达'],
  ['', ''],
])('titles the request and sums up contact kind %s', async (pcck, pcck_name) => {
  const { formData } = await openLayout(form, waterproof, {
    main: { pcck_name: '旧' },
    lookups: { customerName: () => '诚达', customerContact: () => [{ pcck, connector: '刘', iphoneno: '139', customername: '诚达' }] },
  })
  expect(formData).toMatchObject({ title: '防水事业部招商评估-诚达', pcck_name })
})

it('keeps the title when the name cannot be looked up', async () => {
  const { formData, submit } = await openLayout(form, waterproof, {
    main: { title: '原标题', reason: '招商' },
    lookups: { customerName: refused },
  })
  expect([formData.title, await submit()]).toEqual(['原标题', true])
})

it.each([
  [yesNoLists.standard.yes, '美丽乡村招商申请', 'xzgcvalue7'],
  ['', '工程漆/大地产客户招商申请', 'gcvalue7'],
])('shows the type and the values of its application: %s', async (iftowncust, type, value) => {
  const { formData, shown } = await openLayout(form, sales, { main: { iftowncust } })
  expect([formData.typeid_name, shown().filter(key => key.endsWith('value7'))]).toEqual([type, [value]])
})
