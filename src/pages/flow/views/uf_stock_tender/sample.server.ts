import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    projectname: '年度包装铁桶采购',
    biddingtype: '8a8ad0944f5e85a9014f71b6fe5a272f',
    tenderway: '8a8ad0944f5e85a9014f71b5e578272a',
    purchasekind: 'routine',
    stufftype: '包装材料',
    amount: 120_000,
    unit: '只',
    counttype: '月结60天',
    paytype: '银行承兑汇票',
    bigclass: '包装物',
    middleclass: '金属包装',
    smallclass: '18升铁桶',
    reason: '现有供货合同年底到期，重新招标',
  },
  choices: {
    biddingtype: { '8a8ad0944f5e85a9014f71b6fe5a272f': '物料招标', services: '服务招标' },
    tenderway: { '8a8ad0944f5e85a9014f71b5e578272a': '公开招标', invited: '邀请招标' },
    purchasekind: { routine: '常规采购', '8a8ad0a03d8fd765013d9018abbd0091': '招标采购' },
  },
}
