import { defineForm, field } from '@/flow'

const handling = ['remark', 'progress!', 'handlingresult'] as const

/** Follows a customer's complaint from its work order to its closing. */
export default defineForm('uf_workorder', {
  flowno: field.text('流程单号'),
  applier: field.person('发起人'),
  dealstate: field.select('处理状态', '8a8ad0b360153f70016034f699e01e84'),
  applydate: field.dateTime('创建日期'),
  orderno: field.text('工单号'),
  closetime: field.date('关单日期'),
  handler: field.person('处理人'),
  customername: field.text('客户名称'),
  customerid: field.text('客户编号'),
  linkay: field.text('联系方式'),
  address: field.text('客户地址'),
  content: field.longText('投诉内容'),
  remark: field.longText('备注'),
  progress: field.longText('更新进度'),
  handlingresult: field.longText('处理结果'),
}).workflow('8a8ad0b35fbdff6b015fc249fd576184', 'OA工单处理流程图', {
  '*': { hide: ['customerid'] },
  '8a8ad0b35fbdff6b015fc256da986778': { hide: ['closetime'], edit: handling },
  '8a8ad0b35fbdff6b015fc2633dd96fcb': { hide: ['dealstate', 'closetime'] },
  '8a8ad0b360153f7001603509baea2cff': { edit: handling, defaults: { closetime: 'currentDate' } },
})
