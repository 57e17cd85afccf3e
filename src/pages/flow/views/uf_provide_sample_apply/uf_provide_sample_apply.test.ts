import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { serviceTypes } from './fields'

const { onSite, complaint } = serviceTypes
const refused = () => Promise.reject(new Error('refused'))
const unanswered = () => Promise.reject(silence)

it.each([
  ['8a8ad09449b123170149bceeb5224ca8', onSite[1], 'gqhuiyi jsfuwu jsjiaodi sgpeixun'],
  ['8a8ad09449b123170149bceeb5224ca8', complaint, 'tsbb'],
  ['8a8ad09449b123170149bceeb5224ca8', '', ''],
  ['8a8ad0205d772ea4015d78f559d22730', onSite[0], 'gqhuiyi jsfuwu jsjiaodi sgpeixun'],
  ['8a8ad0205d772ea4015d78f559d22730', complaint, ''],
])('shows at %s the items of the service "%s"', async (layoutid, servicetype, keys) => {
  const { shown } = await openLayout(form, layoutid, { main: { servicetype } })
  expect(shown().slice(1).join(' ')).toBe(keys)
})

it.each([
  [complaint, '客诉情况描述', 'guestproduct factory fkjg! ksclyj!'],
  ['客诉情况描述', '客诉情况描述', 'guestproduct factory fkjg! ksclyj!'],
  [onSite[0], '技术指导/培训支持需求介绍', 'supportobject supportpersonnum'],
])('heads the description of %s without saving the heading', async (servicedetail, heading, keys) => {
  const main = { servicedetail, fkjg: '已到场', ksclyj: '补货' }
  const { shown, formData, submit, saved } = await openLayout(form, '8a8ad0b965dd0ba50165dd8e186e0de7', { main })
  expect([formData.servicedetail_name, shown().slice(2).join(' '), await submit(), saved]).toEqual([heading, keys, true, []])
})

it.each([
  ['all come', undefined],
  ['the second is refused at first', refused],
  ['the second gets no reply at first', unanswered],
])('offers what lies under the sample type, and can be submitted, when %s', async (_, fail) => {
  let asked = 0
  const { page, edit, submit } = await openLayout(form, '8a8ad0205af03e28015b0dc83cdf1828', {
    endpoints: { getUnderSelectCodeInfoByPidList: () => (++asked === 2 && fail ? fail() : { board: [{ id: 'stone', objname: '仿石' }] }) },
  })
  await edit({ yblx: 'board' })
  expect(['smlx', 'smid', 'bwcjg', 'ybgg', 'bwcrz'].map(key => page.sheet.item(key).list!.length)).toEqual([1, 1, 1, 1, 1])
  expect(await submit()).toBe(true)
})

it.each([
  [{ ywzyx: '50', fujsx: '25', gtnl: '25' }, []],
  [{ ywzyx: '-1' }, []],
  [{ ywzyx: '50.5', fujsx: '30' }, ['业务专业性满分不能超过50!']],
  [{ fujsx: '25.5' }, ['服务及时性满分不能超过25!']],
  [{ gtnl: '25.5' }, ['沟通能力满分不能超过25!']],
])('takes no score above its full marks: %o', async (scores, refusals) => {
  const { edit, submit, said } = await openLayout(form, '8a8ad0b965dd0ba50165dd8fa40a0e1d', { main: { servicetype: complaint } })
  await edit(scores)
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
