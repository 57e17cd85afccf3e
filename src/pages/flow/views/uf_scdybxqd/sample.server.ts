import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    xmmc: '县域自建房外墙涂料需求调研',
    sqsj: inDays(-2),
    dybj: '<p>仿石漆在县域市场增长很快，现有产品的价格带是否合适还缺少依据。</p>',
    dymd: '了解自建房业主的预算和选购渠道',
    dydx: '自建房业主、乡镇油漆工',
    dxfw: '浙江、江西、湖南各三个县',
  },
  layouts: {
    '8a8acee27f6289af017f68b046253030': { main: { sfkzx: '' } },
    '8a8acee27f6289af017f6c6b160c4ad1': { main: { sfkzx: 'study-in-house' } },
  },
  choices: {
    xmlb: { 'consumer-study': '消费者调研', 'channel-study': '渠道调研' },
    sfkzx: { '8a8acee27f53b720017fcf1247ee0bde': '建议委托第三方调研', 'study-in-house': '可自行调研' },
  },
}
