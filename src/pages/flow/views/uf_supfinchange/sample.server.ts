import type { Sample } from '@gateway/sample'
import { supplierMaster, supplierNames } from '../shared/supplierMaster.server'

export const sample: Sample = {
  main: {
    title: '华建树脂更名及收款账户变更',
    reason: '供应商已更名并更换开户行，变更函见附件。',
    companycode: '1000',
    supnamen: '江苏华建新材料有限公司',
    bcodenamen: '中国农业银行南通开发区支行',
    banknamen: '江苏华建新材料有限公司',
    bannon: '6200481260955',
    payterm1n: '月结60天',
    drafpercent: '50',
    abcpccoden: '10',
    abcpcnamen: '江苏省',
    newdraftowner: '江苏华建新材料有限公司',
    newdraftbankno: '6200481260971',
    newdraftbank: '中国银行南通开发区支行',
  },
  choices: {
    suppno: supplierNames,
    bankcoden: { ABC: '中国农业银行' },
    banknumbern: { '103306071234': '中国农业银行南通开发区支行' },
    paytermsn: { Z060: '月结60天' },
    isdraft: { yes: '是', no: '否' },
    newdraftbankcode: { BOC: '中国银行' },
    newdraftbanknumber: { '104306012345': '中国银行南通开发区支行' },
  },
  others: supplierMaster,
}
