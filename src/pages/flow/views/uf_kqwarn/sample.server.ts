import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    warndate: `${inDays(0)} 08:00`,
    warncontent: '您本月有1次下班未打卡，请及时补卡。',
    txnr: '<p>您本月有<b>1次</b>下班未打卡。</p><p>请在下月第二个工作日前完成补卡。</p>',
  },
}
