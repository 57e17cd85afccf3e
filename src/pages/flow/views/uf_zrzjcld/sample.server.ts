import type { Sample } from '@gateway/sample'

const consultation = '8a8acee276af2aeb0176b1876fb46ccf'
const withoutReport = '8a8acee27d08f6d7017d0c710730436c'

export const sample: Sample = {
  main: {
    xmmc: '成都工厂存货管理审计',
    neirong: '钛白粉领用长期未过账，盘亏1.2吨。建议对责任人通报批评并扣减当季绩效。',
    reason: '依据审计报告追究管理责任',
  },
  tables: { uf_zrzjcld_mx: [{ xmtxt: '' }, { ryzt: 'accountable-left', xmnew: '', xmtxt: '赵国强' }] },
  layouts: {
    '8a8acee275d033a00175d3b2a9656eb6': { main: { lclx: consultation, cldfkbh: '' } },
    '8a8acee27d08f6d7017d0ca079104b08': { main: { lclx: withoutReport, sjxmbh: '' } },
  },
  choices: {
    lclx: { 'accountable-decision': '处理决定', [consultation]: '征求意见', [withoutReport]: '直接追责' },
    'uf_zrzjcld_mx.ryzt': {
      '8a8acee275d033a00175d3d559d9744c': '在职',
      '8a8acee275d033a00175d3d559d9744d': '试用',
      'accountable-left': '离职',
    },
  },
}
