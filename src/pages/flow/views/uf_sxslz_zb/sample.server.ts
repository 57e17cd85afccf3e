import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    gh: 'SX0218',
    cbzx: '0170086011',
    cbzxms: '华东大区销售费用',
    rgssj: inDays(-170),
    nlzsj: inDays(11),
    lzyy: '实习期满，返校准备毕业论文',
    lastdate: inDays(10),
    ckleavedate: inDays(11),
  },
  refused: { '8a8ace5884f74345018504362a751ef1': { main: { ckleavedate: inDays(10) } } },
  choices: { gzdd: { 'workplace-shanghai': '上海' } },
}
