import type { Sample } from '@gateway/sample'

const under = (pid: string, names: Record<string, string>) =>
  Object.entries(names).map(([id, objname]) => ({ id, objname, pid, typeid: '8a8ad09d3bae3afd013bb0f39dc724ed' }))

export const sample: Sample = {
  main: { province: 'anhui', city: 'hefei', cityselect: 'wuhu', reason: '申请为新开的门店开通墙面翻新的预约服务' },
  others: {
    selectitem: [
      ...under('', { anhui: '安徽省', jiangxi: '江西省' }),
      ...under('anhui', { hefei: '合肥市', wuhu: '芜湖市' }),
      ...under('jiangxi', { nanchang: '南昌市', jiujiang: '九江市' }),
    ],
  },
}
