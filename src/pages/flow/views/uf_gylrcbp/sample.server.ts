import type { Sample } from '@gateway/sample'

const skilled = '8a8acee272fa9c6c0172fe02cc195769'
const ranks = (pid: string, ...names: string[]) =>
  names.map(objname => ({ id: `rank-${objname}`, objname, pid, typeid: 'uf_gylrcbpdetail.nrank' }))

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { reason: '年度人才盘点后的职级调整' },
  tables: {
    uf_gylrcbpdetail: [
      { passage: 'passage-expert', nrank: 'rank-P9' },
      { passage: skilled, nrank: 'rank-S2' },
    ],
  },
  choices: { 'uf_gylrcbpdetail.passage': { 'passage-expert': '专业通道', [skilled]: '技能通道' } },
  others: { selectitem: [...ranks('passage-expert', 'P10', 'P8', 'P9'), ...ranks(skilled, 'S3-II', 'S1', 'S3-I', 'S2')] },
}
