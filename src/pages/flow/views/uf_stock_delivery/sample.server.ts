import type { Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'

const { yes, no } = yesNoLists.staff
const registered = '四川攀岭钛业有限公司'

export const sample: Sample = {
  main: { suppname: '南通华建树脂有限公司', material: '苯丙乳液', sfytbbw: no, reason: '按采购订单送货至上海工厂原料仓。' },
  layouts: {
    '8a8acee2804f9d54018050a0cf7679b9': { main: { suppname: registered, material: '金红石型钛白粉' } },
    '8a8acee26dce1328016dd7749b4c79fc': { main: { sfytbbw: yes, material: '保温装饰一体板' } },
  },
  others: { uf_delivery_print: [{ suppname: registered }] },
}
