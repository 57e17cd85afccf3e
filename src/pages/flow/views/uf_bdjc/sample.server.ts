import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    point: 'solvent-store',
    describe: '已更换接地夹，测试合格。',
    resulttime: '',
    reason: '每周安全巡检',
  },
  refused: { '8a8ad0945334e79201539d693fa071e5': { main: { result: '', describe: '', resultPhonto: '' } } },
  choices: {
    point: { 'solvent-store': '溶剂库卸料口' },
    result: { '8a8ad094543cce3201544b2fa8560755': '整改完毕', '8a8ad094543cce3201544b2fa8560756': '无需整改', 'being-rectified': '整改中' },
  },
  others: {
    uf_bdjc_point: [
      {
        requestid: 'solvent-store',
        standard: '静电接地完好，报警器工作正常。',
        problem: '接地夹锈蚀，接触不良。',
        solution: '更换接地夹并测试接地电阻。',
      },
    ],
  },
}
