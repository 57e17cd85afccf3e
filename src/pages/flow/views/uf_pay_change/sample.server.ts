import type { Sample } from '@gateway/sample'
import { companies } from '../shared/payments.server'
import { supplierMaster, supplierNames } from '../shared/supplierMaster.server'

export const sample: Sample = {
  main: {
    companyname2: 'company-shanghai,company-chengdu',
    companycode: '1000,2000',
    gysinfo: 'master-titanium,master-pigment',
    zterm: '月结30天',
    drafpercent: '30',
    newpayterms1: '月结90天',
    newdrafpercent: 60,
    taxrate: '13%',
    tlfns: '021-58001200',
    appreason: '年度议价后，两家供应商同意延长账期。',
  },
  choices: { companyname2: companies, gysinfo: supplierNames, newpayterms: { Z090: '月结90天' } },
  words: { 流程状态: ['审批中'], 账期变更类型: ['延长账期'] },
  others: supplierMaster,
}
