import { idFrom } from '@gateway/make/chance'
import type { Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'

const fillingShop = unitId(22)

export const sample: Sample = {
  main: { reason: '旺季订单增加，灌装线需临时增加人手', post: idFrom('post', fillingShop, '操作工'), neednum: 6 },
}
