import type { Sample } from '@gateway/sample'
import { notListed } from '.'
import { chengdu, ningbo } from '../shared/customerAccounts.server'

const subject = { id: 'vip-activity-rebate', deptrebatename: '大型活动支持返利' }

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { custno: ningbo.code, custname: ningbo.name, reason: '客户举办周年庆团购会，申请场地与物料费用支持。' },
  layouts: { approval: { main: { custno: chengdu.code, custname: chengdu.name, custtype: notListed } } },
  choices: { custtype: { 'vip-gold': '金牌VIP客户', [notListed]: '普通客户' }, flname: { [subject.id]: subject.deptrebatename } },
  others: { uf_rebate_subject: [subject], uf_dxvipcust: [{ custcode: ningbo.code, custtype: 'vip-gold' }] },
}
