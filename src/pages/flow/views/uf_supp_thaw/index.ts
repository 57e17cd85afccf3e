import { defineForm, field } from '@/flow'

const freezing = {
  show: [
    'flowno',
    'reqdate',
    'reqman',
    'reqdept',
    'reqtype',
    'gylx',
    'lnarea',
    'buydeptcode',
    'buydeptname',
    'frostreason',
    'tecdept',
    'linkdept',
    'checkflag',
    'uf_supp_thawd',
  ],
} as const
const unfreezing = { show: ['suppno', 'suppname', 'buydept', 'buyer', 'accgroup', 'buygroup', 'frostreason', 'thawexplain'] } as const

/** Freezes or unfreezes suppliers for a purchasing organisation; a second workflow unfreezes a single one. */
export default defineForm('uf_supp_thaw', {
  flowno: field.text('流程编号'),
  reqdate: field.text('申请日期'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  reqtype: field.select('申请类型', '8a8ad0b96a52b96c016a5cd1b81f0be9'),
  gylx: field.select('供应类型', '8a8ad0b96a52b96c016a5d75027c0c27'),
  lnarea: field.select('冻结解冻范围', '8a8ad0b96b8829ef016b8841a9730015'),
  buydeptcode: field.record('采购组织编码', '8a8ad0b96ae28cf9016ae2b522ae0026'),
  buydeptname: field.text('采购组织名称'),
  frostreason: field.longText('冻结原因'),
  tecdept: field.select('技术中心会签', '8a8ad0b96a52b96c016a5ce183740bf2'),
  linkdept: field.record('相关部门会签', '40287e8e12066bba0112068b730f0e9c'),
  checkflag: field.select('需审核状态', '8a8ad0b96a52b96c016a5d8473340c65'),
  uf_supp_thawd: field.table('供应商冻结解冻子表', {
    suppno: field.record('供应商编码', '8a8acee270893dd001708afdc521310b'),
    suppname: field.text('供应商名称'),
    remark: field.text('备注'),
  }),
  suppno: field.record('供应商编码', '8a8ad0a03d240e14013d2a3dc020315e'),
  suppname: field.text('供应商名称'),
  buydept: field.text('采购组织'),
  buyer: field.text('采购员'),
  accgroup: field.text('帐户组'),
  buygroup: field.text('采购组'),
  thawexplain: field.longText('解冻说明'),
})
  .workflow('8a8ad0b96a52b96c016a5d63eadc0c0c', '供应商冻结解冻申请', {
    '8a8ad0b96a52b96c016a5d8235990c43': freezing,
    '8a8ad0b96a52b96c016a5d833a690c54': freezing,
  })
  .workflow('8a8ad0a03d240e14013d2a0547bb2c17', '供应商解冻流程', {
    '8a8ad0a03d240e14013d2a02a6612c0b': unfreezing,
    '8a8ad0a03d240e14013d2a0277232bff': unfreezing,
  })
