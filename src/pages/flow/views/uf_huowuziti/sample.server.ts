import type { Sample } from '@gateway/sample'

const exemptFactory = '8a8ad0de69dcbbe80169e5d303cd36cd'

export const sample: Sample = {
  main: { thrxm: '周建国', neirong: '<p>工地急用，客户安排自有货车到厂提货。</p>' },
  layouts: { '8a8ace5883f3db800183f55520760ec8': { main: { ssgongc: exemptFactory, signstatus: '' } } },
  refused: {
    '8a8ace5883f3db800183f45078ac044e': { main: { signstatus: '' } },
    '8a8ace5883f3db800183f55520760ec8': { main: { ssgongc: 'pick-up-shanghai', signstatus: '' } },
  },
  choices: {
    ssgongc: { 'pick-up-shanghai': '上海工厂', [exemptFactory]: '成都工厂', '8a8acee271f897f80171f8b9f89709bb': '广州工厂' },
    ifeseal: { '8a8acee26cf53f57016cfb1d38f4463f': '是', 'signed-on-paper': '否' },
    signstatus: { 'pick-up-signed': '已签约' },
  },
}
