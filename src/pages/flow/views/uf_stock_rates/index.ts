import { assumed, defineForm, field, num, type PageOf } from '@/flow'
import {
  agreeMeansHead,
  agreeMeansHeadHint,
  atLeastOne,
  confirmByHand,
  consistent,
  finalFromHead,
  isByHand,
  isChosen,
  onTap,
  priceInForce,
  wayOf,
} from '../shared/offerChoice'
import { agreeButtons, choiceColumns, comparisonNodes, ticksByWay as ticks } from '../shared/priceComparison'
import type * as lookups from './lookups.server'

const table = 'uf_stock_rates_sub'

const comparison = defineForm('uf_stock_rates', {
  [table]: field.table(
    '报价明细',
    {
      subno: field.integer('序号'),
      ...assumed({ rawname: field.text('物料名称'), suppname: field.text('供应商') }),
      price: field.money('含税报价'),
      qyprice: field.money('汽运确认价'),
      hyprice: field.money('海运确认价'),
      ...choiceColumns(ticks),
    },
    { across: true },
  ),
  ...agreeButtons,
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof comparison>

export const offers = { table, ticks, prices: ['qyprice', 'hyprice'] } as const
const { reading, choosing, deciding, boxesOf } = comparisonNodes(offers, '比价单（多物料）')

/** Stores the chosen prices at once, but not for somebody who only looks at a request that has moved on. One entered by hand holds. */
async function priceUpdate({ returned, rows, waits, update, fill }: Page) {
  const lines = rows(table).filter(line => isChosen(line, offers))
  if (!lines.length || !(await waits())) return
  for (const line of lines) {
    const price = isByHand({ returned }, line, offers, 'inForce') ? line.enterprice : line[offers.prices[wayOf(line, ticks.final)!]]
    if (!num(price)) continue
    await update.linePrice(line.subno, price)
    fill({ price, enterprice: price }, line)
  }
}

const forAll = ['agreeAllQyFn', 'agreeAllHyFn'] as const
const head = choosing('head', [...forAll, 'agreeBuyerFn'], { quote: 'price' })
const tickOne = '请至少勾选1项!'

/** Compares the offers for several materials; the chosen price of each line comes into force. */
export default comparison.workflow('8a8ad0a03bdfcae1013c09c7e2d0101e', '比价单（多物料）', {
  // The head of purchasing chooses.
  '8a8ad09441f05c060141f7f170bf6472': head,
  '8a8ace588648afb00186496af2f513a4': {
    ...head,
    submitBefore: [finalFromHead(offers), atLeastOne(offers, 'head', tickOne), consistent(offers, 'head'), confirmByHand(offers)],
  },
  // The leader chooses.
  '8a8ad09441f05c060141f7f7e5f1656c': {
    ...choosing('leader', [...forAll, 'agreeBuyerFn', 'agreeMinisterFn']),
    submitBefore: [atLeastOne(offers, 'leader', tickOne), consistent(offers, 'leader')],
  },
  // The final choice.
  '8a8ad09441f05c060141f7fbd7f46667': {
    ...deciding([...forAll, 'agreeBuyerFn', 'agreeMinisterFn', 'agreeLeaderFn']),
    submitBefore: priceInForce(offers),
  },
  '8a8acee28021630201802692330d50fe': {
    ...deciding([...forAll, 'agreeBuyerFn', 'agreeMinisterFn']),
    edit: boxesOf('final'),
    hint: { [table]: agreeMeansHeadHint },
    watchers: onTap(offers, 'final'),
    submitBefore: [agreeMeansHead(offers), priceInForce(offers)],
  },
  // After the final choice.
  '8a8ad09441f05c060141f802005e67a3': { ...reading('final'), doAfterGetData: priceUpdate, writes: ['linePrice'] },
  '8a8ad09441f05c060141f7e489096161': reading('head'),
  '8a8ad09441f05c060141f7ec3eba630a': reading('head'),
  '8a8ad09441f05c060141f7eeb72c63c1': reading('head'),
  '8a8ad0a03e9df0f2013ea0e14c73367b': reading('final'),
})
