import type { Sample } from '@gateway/sample'
import { services } from '.'

const of = (fwlx: string) => ({ main: { fwlx } })

export const sample: Sample = {
  main: {
    title: '滨江花园二期现场技术服务',
    reason: '应经销商要求到现场提供技术服务。',
    tsbb: '已向客服中心报备',
    bibing: '漆膜起泡',
    cpph: '240518A',
    clfs: '铲除起泡部位，基层干燥后重涂',
    renshu: 18,
    neir: '基层处理、兑水比例和辊涂手法',
    hgl: '94%',
    freason: '新店开业，需要现场演示调色和涂刷。',
    dmmj: '1200平方米',
    ysqk: '样板区验收合格',
  },
  layouts: {
    '8a8acee271a13f3e0171a203b0cf25ec': of(services.guidance),
    '8a8acee271a13f3e0171a20b0448290d': of(services.training),
    '8a8acee271a13f3e0171a214c5642da9': of(services.samples),
    '8a8acee271a13f3e0171a218d2e1300b': of(services.event),
    '8a8acee2744a715101744d8e6ea17e3f': of(services.briefing),
  },
  choices: {
    fwlx: {
      [services.complaint]: '客诉处理',
      [services.guidance]: '施工指导',
      [services.training]: '技术培训',
      [services.samples]: '样板制作',
      [services.event]: '活动协助',
      [services.briefing]: '技术交底',
    },
    xzlx: { demonstration: '产品演示', tinting: '现场调色' },
  },
  words: {
    产品类型: ['内墙涂料', '外墙涂料', '地坪涂料'],
    '时长|用时': ['2小时', '4小时'],
    对象: ['施工队', '经销商'],
    现场: ['滨江花园二期工地', '城东建材市场门店'],
  },
}
