import { defineForm, field } from '@/flow'
import { lists, pickers } from '../shared/ids'

const head = ['flowno', 'applydate', 'applier', 'department', 'suppliercode', 'supplierdepart', 'supplier', 'isused'] as const
const amounts = ['compcode', 'ekorg', 'subamount', 'applyreason'] as const
const request = [...head, 'customercode', 'owe', ...amounts, 'attch'] as const

/** Offsets receivables against payables with a supplier who is a customer, too. */
export default defineForm('uf_accountspayable', {
  flowno: field.text('流程单号'),
  applydate: field.date('申请日期'),
  applier: field.person('申请人'),
  department: field.department('申请部门'),
  suppliercode: field.record('供应商账户编号', '8a8adb383c42f06a013c43094adc0002'),
  supplierdepart: field.department('供应商归属事业部'),
  supplier: field.text('供应商名称'),
  isused: field.integer('是否已用'),
  customercode: field.record('该供应商对应的客户编码', pickers.customerFinance),
  owe: field.money('总欠款金额'),
  buyer: field.person('采购员'),
  buyerdept: field.department('采购员所属部门'),
  compcode: field.select('公司代码', lists.companies),
  ekorg: field.text('采购组织'),
  subamount: field.money('需互抵的金额'),
  applyreason: field.longText('申请原因'),
  attch: field.files('附件'),
  remark: field.longText('备注'),
}).workflow('8a8ad0944b573a24014be26d91af7662', '应收应付互抵申请单流程', {
  '8a8ad0204b76e1b7014c0132c9d47e70': { show: request },
  '8a8ad0204b76e1b7014c013358e57f31': { show: request },
  '8a8ad0204c58b1ee014c6854b994072d': { show: request },
  '8a8ad0204c58b1ee014c68540e400503': {
    show: [...head, 'customercode', 'owe', 'buyer', 'buyerdept', ...amounts, 'attch'],
    edit: ['buyer!', 'buyerdept!'],
  },
  '8a8ad0944b573a24014be26a6d2d763d': { show: [...head, 'buyer', 'buyerdept', 'customercode', 'owe', ...amounts, 'remark'] },
  '8a8ad0204b76e1b7014c013215d67ce0': { show: request },
})
