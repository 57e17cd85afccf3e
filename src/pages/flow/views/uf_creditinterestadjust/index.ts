import { defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import { dealerCode, dealerName } from '../shared/creditSales'
import type * as lookups from './lookups.server'

const adjustment = defineForm('uf_creditinterestadjust', {
  title: field.text('标题'),
  flowno: field.text('流程单号'),
  applier: field.person('申请人'),
  department: field.department('申请部门'),
  region: field.department('所属区域'),
  applydate: field.date('申请日期'),
  isused: field.integer('是否已用'),
  distrcode: dealerCode,
  distrname: dealerName(),
  distrdept: field.department('属事业部'),
  subinterest: field.money('减免利息'),
  flye: field.money('返利余额'),
  adjustuser: field.person('调账人员'),
  reqid: field.record('流程编号', '8a8ad09448f76bc80148f8325f0a3d6e'),
  applyreason: field.longText('申请原因'),
  remark: field.longText('备注'),
  attach: field.files('附件'),
}).asks<typeof lookups>()

/** The dealer's rebate balance. */
const flye = ({ formData, value }: PageOf<typeof adjustment>) => onAnyFailure(value.rebateBalance(formData.distrcode), undefined)

/** Asks to relieve a dealer of credit interest in one division. */
export default adjustment.workflow('8a8ad09447aec4a6014820f28c7c21a7', '授信利息调整申请审批单', {
  '*': { hide: ['reqid'] },
  '8a8ad09447aec4a6014820ece9cc218b': { hide: ['title'] },
  '8a8ad0de65a6e4be0165ead14a2c7879': { hide: ['title'] },
  '8a8ad09447aec4a6014820ebbc68217d': { hide: ['title', 'flye'], edit: ['attach'] },
  '8a8ad0de65a6e4be0165eac5f1476ea8': { hide: ['title'], edit: ['attach'], defaults: { flye } },
  '8a8ad09447aec4a6014820ed97422199': { hide: ['region'], edit: ['attach'], defaults: { flye, adjustuser: 'currentUser' } },
})
