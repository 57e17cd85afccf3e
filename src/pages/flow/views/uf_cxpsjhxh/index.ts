import { defineForm, field } from '@/flow'
import { factoryType } from '../shared/production'

/** The vehicle that a delivery to a project needs, and whether it is to be unloaded. */
export default defineForm('uf_cxpsjhxh', {
  biaoti: field.text('标题'),
  reqdept: field.department('申请部门'),
  reqman: field.person('申请人'),
  orgion: field.department('省区'),
  reqdate: field.date('申请时间'),
  proname: field.text('项目名称'),
  isxiehuo: field.select('是否卸货', '40288098276fc21201277048481a020f'),
  factotype: factoryType('工厂类型'),
  cxlx: field.select('车型类型'),
  xiehuo: field.text('卸货用印合同编号'),
  weight: field.text('订单吨位'),
  saporderno: field.text('SAP单号'),
  inccharge: field.text('预计增加费用'),
  neirong: field.richText('内容及说明'),
  fujian: field.files('附件', { hint: '如：卸货合同条款，道路限行标志，项目场地或受限等照片' }),
}).workflow('8a8acee26cb54817016cccaf977e4511', '车型及卸货要求申请审批', {
  '8a8acee26cb54817016cccaa564c44cd': { hide: ['orgion'], edit: ['inccharge'] },
})
