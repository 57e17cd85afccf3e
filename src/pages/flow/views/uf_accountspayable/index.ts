import { date, defineForm, department, files, integer, longText, number, person, record, select, text } from '@/flow'

const head = ['flowno', 'applydate', 'applier', 'department', 'suppliercode', 'supplierdepart', 'supplier', 'isused'] as const
const amounts = ['compcode', 'ekorg', 'subamount', 'applyreason'] as const
const request = [...head, 'customercode', 'owe', ...amounts, 'attch'] as const

export default defineForm('uf_accountspayable', {
  flowno: text('流程单号'),
  applydate: date('申请日期'),
  applier: person('申请人'),
  department: department('申请部门'),
  suppliercode: record('供应商账户编号'),
  supplierdepart: department('供应商归属事业部'),
  supplier: text('供应商名称'),
  isused: integer('是否已用'),
  customercode: record('该供应商对应的客户编码'),
  owe: number('总欠款金额'),
  buyer: person('采购员'),
  buyerdept: department('采购员所属部门'),
  compcode: select('公司代码'),
  ekorg: text('采购组织'),
  subamount: number('需互抵的金额'),
  applyreason: longText('申请原因'),
  attch: files('附件'),
  remark: longText('备注'),
}).workflow('8a8ad0944b573a24014be26d91af7662', '应收应付互抵申请单流程', {
  '8a8ad0204b76e1b7014c0132c9d47e70': { show: request },
  '8a8ad0204b76e1b7014c013358e57f31': { show: request },
  '8a8ad0204c58b1ee014c6854b994072d': { show: request },
  '8a8ad0204c58b1ee014c68540e400503': {
    show: [...head, 'customercode', 'owe', 'buyer', 'buyerdept', ...amounts, 'attch'],
    edit: ['buyer!', 'buyerdept!'],
  },
  '8a8ad0944b573a24014be26a6d2d763d': { show: [...head, 'buyer', 'buyerdept', 'customercode', 'owe', ...amounts, 'remark'] },
  '8a8ad0204b76e1b7014c013215d67ce0': {},
})
