import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** Has a punishment carried out and recorded. */
export default defineForm('uf_punishperform', {
  title: field.text('标题'),
  flowno: field.text('单号'),
  applydate: field.date('申请日期'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  region: field.department('二级部门'),
  pertype: field.checks('执行类型', '8a8ad0205929faad0159389f025b29b8'),
  relatedoc: field.record('相关文档', pickers.document),
  relateattch: field.files('相关附件'),
  described: field.longText('说明'),
  perattch: field.files('执行附件'),
}).workflow('8a8ad0205929faad015938cb4f985152', '通用处罚执行流程', {
  '8a8ad0205929faad015938bdeaf94829': {},
  '8a8ad0205929faad015938c81ad14f58': { hide: ['perattch'] },
  // The punishment is carried out.
  '8a8ad0205929faad015938cef4ec53fa': {
    edit: ['perattch'],
    submitBefore: ({ confirm }) => confirm('请确认已执行处罚后再提交流程!'),
  },
})
