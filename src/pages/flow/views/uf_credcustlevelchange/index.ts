import { defineForm, field, onAnyFailure } from '@/flow'
import { customerLevel, dealerCode, dealerName } from '../shared/creditSales'

const level = (label: string) => ({ ...customerLevel, label })

/** Changes the level at which a dealer may buy on credit. */
export default defineForm('uf_credcustlevelchange', {
  title: field.text('标题'),
  flowno: field.text('编号'),
  applier: field.person('申请人'),
  department: field.department('申请部门'),
  applydate: field.date('申请日期'),
  distrcode: dealerCode,
  distrname: dealerName(),
  distrdept: field.department('经销商归属事业部'),
  currentcustsxdj: level('当前等级'),
  applycustsxdj: level('申请等级'),
  applyreason: field.longText('申请原因'),
  remark: field.longText('备注'),
  currentshr: field.person('当前审核人'),
  higherlevel2: field.integer('上级安全级别'),
}).workflow('8a8ad09447aec4a60147fbaadef7649a', '客户账户等级变更流程', {
  '8a8ad09447aec4a60147fba4eb296480': { hide: ['currentshr', 'higherlevel2'] },
  // The level is reviewed.
  '8a8acee28184206a0181934982c96330': {
    label: { currentcustsxdj: '当前赊销等级', applycustsxdj: '申请赊销等级' },
    edit: ['applycustsxdj!'],
    defaults: {
      currentshr: 'currentUser',
      higherlevel2: ({ formData, value }) => onAnyFailure(value.higherLevelM2(formData.currentshr), undefined),
    },
  },
})
