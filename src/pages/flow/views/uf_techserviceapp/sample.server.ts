import type { Sample } from '@gateway/sample'
import { departments } from '.'

const { yf, sx, yx, jy, zg } = departments
const routedTo = (techdept: string) => ({ main: { techdept } })

export const sample: Sample = {
  main: {
    techdept: [yf, sx, yx, jy, zg],
    title: '家具厂喷涂线漆膜发白',
    reason: '客户喷涂线在雨季出现漆膜发白，申请派工程师到厂调整工艺。',
  },
  layouts: {
    '8a8ad0944cea4739014cea5880b102ac': routedTo(yf),
    '8a8ad0944c305396014c5e44cd8a7f05': routedTo(sx),
    '8a8ad0944ce48a6c014cea22c717111b': routedTo(yx),
    '8a8ad0944ce48a6c014cea16e1020f20': routedTo(jy),
    '8a8ad0944cea4739014cea57976a0288': routedTo(zg),
  },
  choices: { techdept: { [yf]: '研发部', [sx]: '水性技术部', [yx]: '油性技术部', [jy]: '胶粘剂技术部', [zg]: '质量管理部' } },
  words: { 评估意见: ['车间湿度偏高，稀释剂挥发过快。'], 解决方案: ['改用慢干稀释剂，喷房加装除湿设备。'] },
}
