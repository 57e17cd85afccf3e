import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** Gives one dealer interest rates of his own for a while. */
export default defineForm('uf_specustinterestfree', {
  flowno: field.text('单号'),
  applydate: field.date('申请日期'),
  applier: field.person('申请人'),
  department: field.department('申请部门'),
  dealercode: field.record('经销商编码', '8a8ad0944a8eb3b4014a98d431c15fa9'),
  dept: field.record('归属事业部', pickers.division),
  dealername: field.text('经销商名称'),
  regiontype: field.text('经销区域'),
  basicintrate: field.number('基本利率'),
  overduerate: field.number('逾期利率'),
  validfrom: field.date('有效期从'),
  validto: field.date('有效期至'),
  description: field.longText('说明'),
  attachment: field.files('附件'),
}).workflow('8a8ad094466f441101467020693504d2', '特殊客户申请流程', {
  '8a8ad09446938f100146a25a25fe054d': {},
  '8a8ad09446a2db9a0146ac7930e02292': { hide: ['attachment'] },
  '8a8ad09446dbc2090146f0d7ac427a94': {},
  '8a8ad09446dbc2090146f0d817037acb': {},
  '8a8ad09446dbc2090146f0d8950c7ad9': {},
  '8a8ad09446dbc2090146f19141e7126f': {},
})
