import { field } from '@/flow'

export const fields = {
  suppno: field.record('供应商'),
  companycode: field.text('公司代码'),
  supnamen: field.text('新供应商名称'),
  bankcoden: field.record('新银行代码'),
  bcodenamen: field.text('新开户银行'),
  banknamen: field.text('新户名'),
  bannon: field.text('新银行账号'),
  banknumbern: field.record('新联行号'),
  paytermsn: field.record('新付款条件'),
  payterm1n: field.text('新付款条件名称'),
  drafpercent: field.text('汇票使用比例'),
  abcpccoden: field.text('新农行省市代码'),
  abcpcnamen: field.text('新农行省市名称'),
  isdraft: field.select('是否使用汇票'),
  newdraftbankcode: field.record('新汇票银行代码'),
  newdraftbanknumber: field.record('新汇票联行号'),
  newdraftowner: field.text('新汇票户名'),
  newdraftbankno: field.text('新汇票银行账号'),
  newdraftbank: field.text('新汇票开户银行'),
}

/** The supplier, the company, and all that the supplier master takes over. */
export type Change = Record<keyof typeof fields, string>
