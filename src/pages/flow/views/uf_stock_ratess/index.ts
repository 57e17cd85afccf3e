import { assumed, defineForm, field } from '@/flow'
import { atLeastOne, confirmByHand, consistent, finalFromHead, onTap } from '../shared/offerChoice'
import { agreeButtons, choiceColumns, comparisonNodes } from '../shared/priceComparison'

const table = 'uf_stock_ratess_sub'
const ticks = {
  buyer: ['select1', 'select4'],
  head: ['select2', 'select5'],
  leader: ['select3', 'select6'],
  final: ['selected', 'select7'],
} as const

const comparison = defineForm('uf_stock_ratess', {
  [table]: field.table(
    '报价明细',
    {
      ...assumed({ rawname: field.text('物料名称'), suppname: field.text('供应商'), unit: field.text('单位') }),
      dutyprice: field.money('含税报价'),
      busoffer: field.money('汽运确认价'),
      shipoffer: field.money('海运确认价'),
      ...choiceColumns(ticks),
    },
    { across: true },
  ),
  ...agreeButtons,
}).outline()

export const offers = { table, ticks, prices: ['busoffer', 'shipoffer'] } as const
const { reading, choosing, deciding, boxesOf } = comparisonNodes(offers, '比价单多对多', 'asTheyStand')

const tickOne = '请至少勾选1项'
const done = '按钮选择成功！'
const headChecks = [atLeastOne(offers, 'head', tickOne), consistent(offers, 'head')]

/** Compares the offers of several suppliers for several materials. */
export default comparison.workflow('8a8ad0944107fdbb01410a5b0f21440f', '比价单多对多', {
  // The head of purchasing chooses.
  '8a8ad0944107fdbb01410a7845574565': { ...choosing('head', ['agreeBuyerFn'], { done }), submitBefore: headChecks },
  '8a8ace588648afb0018649f729715580': {
    ...choosing('head', ['agreeBuyerFn'], { quote: 'dutyprice', done }),
    submitBefore: [finalFromHead(offers), ...headChecks, confirmByHand(offers)],
  },
  // The leader chooses.
  '8a8ad0944107fdbb01410a78afd84594': {
    ...choosing('leader', ['agreeBuyerFn', 'agreeMinisterFn']),
    submitBefore: [atLeastOne(offers, 'leader', tickOne), consistent(offers, 'leader')],
  },
  // The final choice.
  '8a8ad0944107fdbb01410a79a0634621': {
    ...deciding(['agreeBuyerFn', 'agreeMinisterFn', 'agreeLeaderFn'], 'dutyprice'),
    edit: boxesOf('final'),
    watchers: onTap(offers, 'final', 'dutyprice'),
    submitBefore: confirmByHand(offers),
  },
  '8a8acee2802163020180272cd9ce70ce': {
    ...deciding(['agreeBuyerFn', 'agreeMinisterFn'], 'dutyprice'),
    submitBefore: confirmByHand(offers),
  },
  '8a8ad0944107fdbb01410a6d7bfd4431': reading('head'),
  '8a8ad0944107fdbb01410a78fdba45c3': reading('leader'),
  '8a8ad0944107fdbb01410a79cf814650': reading('final'),
  '8a8ad0f84ef2c6bf014ef76553a7241b': reading('final'),
})
