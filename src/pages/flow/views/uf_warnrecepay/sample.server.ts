import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    warndate: `${inDays(-1)} 08:00`,
    warncontent: '南通华建树脂有限公司既有应收账款18,600.00元，又有应付账款25,400.00元，请确认是否互抵。',
    formno: 'HD202400052',
  },
}
