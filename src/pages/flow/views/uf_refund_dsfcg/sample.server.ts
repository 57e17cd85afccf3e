import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '运输破损补发', sendmoney: 398, reason: '买家签收时一桶乳胶漆桶盖开裂渗漏，已提供照片，申请补发一桶。' },
  choices: {
    complaintype: { damaged: '物流破损', quality: '产品质量' },
    shopname: { flagship: '官方旗舰店', outlet: '家装专营店' },
    dealtype: { reissue: '补发', refund: '退款', damages: '理赔' },
  },
}
