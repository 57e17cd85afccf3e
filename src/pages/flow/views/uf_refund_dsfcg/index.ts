import { defineForm, field } from '@/flow'

/** Refunds, compensates or sends goods again outside the online shops' usual way, after a complaint. */
export default defineForm('uf_refund_dsfcg', {
  title: field.text('标题'),
  complaintype: field.select('客诉类型', '8a8acee278a696c50178aad988e91c14'),
  reqman: field.person('发起人'),
  reqdate: field.date('发起日期'),
  flowno: field.text('流程单号'),
  reqdept: field.department('当前部门'),
  reqorg: field.department('当前组织'),
  shopname: field.select('店铺名称', '8a8acee278a696c50178aad954b21c12'),
  orderno: field.text('客户订单号'),
  dealtype: field.select('处理方式', '8a8acee278a696c50178aad6c3081b05'),
  sendmoney: field.money('理赔/补发金额'),
  reason: field.longText('退款/补发原因描述'),
  filename: field.files('附件'),
}).workflow('8a8acee278a696c50178aae250281e45', '电商非常规退款/补发申请审批单', { '8a8acee278a696c50178ab5112113eaf': {} })
