import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    wcjyd: '江苏省南通市',
    yxqstr: inDays(-170),
    yxqend: inDays(10),
    dqqtxsj: `${inDays(-5)} 09:00`,
    yqrq: inDays(190),
    hxrq: '',
  },
}
