import { defineForm, field, onAnyFailure } from '@/flow'
import type * as lookups from './lookups.server'

/** Somebody of the sales staff makes up a punch that he missed. */
export default defineForm('uf_yxrybk2', {
  title: field.text('标题'),
  replacedate: field.date('补卡记录日期'),
  bkjlbh: field.text('补卡记录编号'),
  staffname: field.person('补卡人姓名'),
  bkrszbm: field.department('补卡人所在部门'),
  attendancetype: field.select('补卡类型', '8a8ad0f8634446dc01634c963711065c'),
  address: field.select('补卡地址', '8a8ad0f8634446dc01634c97cdbe0662'),
  attendancedate: field.date('补卡日期'),
  attendancetime: field.time('补卡时间'),
  bkcs: field.text('本月已经补卡次数', { saved: false }),
  sy: field.richText('事由'),
  fj: field.files('附件'),
  replacetime: field.dateTime('发起时间'),
  staffnum: field.text('补卡人工号'),
})
  .asks<typeof lookups>()
  .workflow('8a8ad0f8640132b1016417350b2e6841', '营销人员补卡流程', {
    '8a8ad0f8640132b10164170b4b782f15': {
      hide: ['replacetime', 'staffnum'],
      async doAfterGetData({ formData, find }) {
        // A count that failed stays empty: 0 would speak for the request.
        const counts = await onAnyFailure(find.replacementsThisMonth(formData.staffname), undefined)
        if (counts) formData.bkcs = counts[0]?.cs ?? '0'
      },
    },
  })
