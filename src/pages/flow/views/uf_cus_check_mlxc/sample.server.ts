import type { Sample } from '@gateway/sample'
import { subsidies } from '.'

const rowFor = (item: string) => [{ item, amount: 9000 }]

export const sample: Sample = {
  main: { thisfeetotal: 9000, feetype: Object.values(subsidies), reason: '乡镇网点本季度任务已完成，按政策申请补贴。' },
  tables: {
    uf_subsidy_kh: rowFor('新开乡镇网点 6 家'),
    uf_subsidy_car: rowFor('下乡配送车 3 个月'),
    uf_subsidy_bank: rowFor('进货贷款贴息'),
    uf_subsidy_other: rowFor('村口墙体广告'),
    uf_productshare: [
      { product: '外墙涂料', sharescale: 50, sharemoney: 4500 },
      { product: '内墙涂料', sharescale: 30, sharemoney: 2700 },
      { product: '防水涂料', sharescale: 20, sharemoney: 1800 },
    ],
  },
  choices: {
    feetype: {
      [subsidies.customer]: '客户补贴',
      [subsidies.vehicle]: '车辆补贴',
      [subsidies.bank]: '银行补贴',
      [subsidies.other]: '其他补贴',
    },
  },
}
