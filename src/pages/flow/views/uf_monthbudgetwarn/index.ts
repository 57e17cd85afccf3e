import { defineForm, field } from '@/flow'

/** Reminds somebody of the monthly budget. */
export default defineForm('uf_monthbudgetwarn', {
  warnobject: field.person('提醒类型对象'),
  warndate: field.date('提醒日期'),
  warntype: field.select('提醒类型', '8a8ad0944b3320fc014b333c751018ea'),
  warncontent: field.longText('提醒内容'),
}).workflow('8a8ad0944b3320fc014b333dfd9402f2', '月度预算提醒', {
  '8a8ad0944b47d6f2014b484f79830504': {},
  '8a8ad0944b3320fc014b3343537c6b74': {},
  '8a8ad0944b3320fc014b334264b72599': {
    hide: ['warntype'],
    // Were the longer text saved, a request that comes back would get the pointer twice.
    fields: { warncontent: field.longText('提醒内容', { hint: '提醒内容,请pc端查看', saved: false }) },
    doAfterGetData({ formData }) {
      formData.warncontent += '， 请点击月度管理费用审核进行审核！'
    },
  },
})
