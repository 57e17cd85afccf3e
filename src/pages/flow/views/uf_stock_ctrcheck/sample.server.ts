import type { Sample } from '@gateway/sample'
import { types } from './types'

export const sample: Sample = {
  main: {
    title: '钛白粉采购合同评审',
    reason: '合同条款已与对方谈妥，请评审。',
    ctrmoney: 330_000,
    pay: 99_000,
    notpay: 231_000,
    prjname: '原料仓屋面改造',
    prjystk: '竣工后十日内验收',
    carryman: '杭州远景物流有限公司',
    rentfloor: '一层',
    rentused: '成品仓库',
    rentarea: '1200平方米',
    rentyuemoney: 27_500,
    rentmoney: 330_000,
    cqz: '已核对原件',
    posterdealer: '上海启明广告有限公司',
    postercontent: '净味内墙漆户外大牌',
    posterserve: '设计、制作与维护',
  },
  tables: { uf_stock_ctrcheck_sub2: [{ material: '金红石型钛白粉', quantity: 20, price: 16_500 }] },
  choices: {
    suppid: { titanium: '四川攀岭钛业有限公司' },
    ctrtype: {
      [types.goods]: '物资采购合同',
      [types.project]: '工程合同',
      [types.carriage]: '运输合同',
      [types.rent]: '租赁合同',
      [types.poster]: '广告合同',
      [types.framework]: '框架协议',
    },
  },
}
