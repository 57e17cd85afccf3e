import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { unratedGrade } from '.'

export const sample: Sample = {
  main: { project: 'rated-project', cuspf: '', reason: '项目已竣工验收，请客户为服务评分' },
  choices: {
    project: { 'rated-project': '滨江花园二期外墙工程' },
    xmdj: { key: '重点项目', [unratedGrade]: '一般项目' },
  },
  words: { '^区域|能力$': ['优秀', '良好'] },
  others: {
    v_project: [{ requestid: 'rated-project', customername: 'rating-customer' }],
    uf_customer_logon: [{ custname: 'rating-customer', logonname: personId(41) }],
  },
}
