import { defineForm, field } from '@/flow'
import { storeTypeField } from '../shared/stores'

/** Signs off materials that are sent to a store once more, or recorded late. */
export default defineForm('uf_reissuerecording', {
  wlid: field.text('流程单号'),
  title: field.text('标题'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  dapartment: field.department('申请部门'),
  area: field.department('所属区域'),
  zmdcode: field.record('专卖店编码', '8a8ad09442eabcd00142ef09edba106e'),
  zmdtype: storeTypeField,
  jxsmc: field.customer('经销商名称'),
  dealtype: field.select('处理类型 ', '8a8ad09458e749ac015919a54af61bb2'),
  bcreason: field.longText('物料补充原因'),
}).workflow('8a8ad09458e749ac01591f50d4772222', '物料补发补录签批流程', {
  '8a8ad09458e749ac01591f466ca621a1': {},
  '8a8ad09458e749ac01591f4cc8d22209': {},
  '8a8ad09458e749ac01591f42c45e2150': {},
  '8a8ad09458e749ac01591f435e5c2163': {},
  '8a8ad09458e749ac01591f4c3e0721f6': {},
  '8a8ad09458e749ac015925109321230d': {},
  '8a8ad09458e749ac01592517ac832391': {},
})
