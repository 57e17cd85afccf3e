import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    biaoti: '嘉兴旧墙焕新小区推广方案',
    sqje: 18000,
    neirong: '<p>联合经销商在三个小区设点，提供免费墙面检测，预计签单六十户。</p>',
  },
  choices: {
    applytype: { 'promotion-activity': '推广活动' },
    meettingtype: { 'estate-promotion': '小区推广' },
    scfy: { 'activity-fee': '活动费' },
    custname: { 'jiaxing-hongtai': '嘉兴宏泰建材有限公司' },
    flowlink: { 'first-year-policy': '新客户首年支持政策报备' },
    citylevel: { 'prefecture-city': '地级市' },
  },
}
