import { defineForm, field } from '@/flow'

/** Changes the status of materials in the master data. */
export default defineForm('uf_wlzsjzt', {
  flno: field.text('单号'),
  redate: field.date('申请日期'),
  reman: field.person('申请人'),
  redept: field.department('申请人部门'),
  redept2: field.department('申请人二级部门'),
  delemark: field.select('物料状态标记', '8a8ad0a03a61cdfe013a63217bba0ae8'),
  sfyfmark: field.select('是否收取运费', '8a8ad09446a2db9a0146b17729d41aff'),
  reason: field.longText('申请修改原因说明'),
  uf_wlzsjzt_zb: field.table('物料主数据状态-子', {
    bomidbrow: field.record('物料编码brow', '8a8ad0de66b3f20a0166e269bf2765a1'),
    bomdesc: field.text('物料描述'),
    bomid: field.text('物料编码'),
    colorid: field.text('调色号'),
  }),
}).workflow('8a8ad0de66b3f20a0166b45c22793b0f', '物料主数据状态修改流程', {
  '8a8ad0de66b3f20a0166b466edc03b71': { hide: ['sfyfmark'] },
  '8a8ad0de66b3f20a0166b4589af43a34': {},
  '8a8ad0de66b3f20a0166b459b6dc3aa7': {},
  '8a8ad0de69a3b3fa0169bd0b14196627': { hide: ['delemark'], edit: ['reason'] },
})
