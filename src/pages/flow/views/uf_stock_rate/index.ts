import { assumed, defineForm, field, type PageOf, showWhen } from '@/flow'
import {
  agreeMeansHead,
  agreeMeansHeadHint,
  atLeastOne,
  confirmByHand,
  consistent,
  finalFromHead,
  isChosen,
  isTicked,
  onTap,
  priceInForce,
  put,
} from '../shared/offerChoice'
import { agreeButtons, choiceColumns, comparisonNodes, ticksByWay as ticks } from '../shared/priceComparison'

const table = 'uf_stock_rate_sub'
const [bySea, byRoad] = ['8a8ad09d3e181822013e3134f1f20307', '8a8ad09d3e181822013e3134f1f20308']

const comparison = defineForm('uf_stock_rate', {
  ...assumed({ rawname: field.text('物料名称'), unit: field.text('单位') }),
  suppname: field.text('选定供应商'),
  finalprice: field.money('最终价格'),
  finalpricelb: field.select('最终价格类别', { [byRoad]: '汽运', [bySea]: '海运' }),
  [table]: field.table(
    '供应商报价',
    {
      suppname: field.text('供应商'),
      price: field.money('含税报价'),
      qyprice: field.money('汽运确认价'),
      hyprice: field.money('海运确认价'),
      ...choiceColumns(ticks),
      dutyprice: field.money('含税价'),
      selected: field.tick('已选定'),
    },
    { across: true },
  ),
  ...agreeButtons,
}).outline()
type Page = PageOf<typeof comparison>

export const offers = { table, ticks, prices: ['qyprice', 'hyprice'] } as const
const { reading, choosing, deciding, boxesOf } = comparisonNodes(offers, '比价单（指定物料）')

/** Of several chosen offers the last one names the supplier. Nothing stays of an earlier choice; without offers there was none. */
function chosenSupplier({ rows, clear, fill }: Page) {
  if (!rows(table).length) return
  for (const offer of rows(table)) {
    const chosen = isChosen(offer, offers)
    if (isTicked(offer.selected) !== chosen) put(offer, 'selected', chosen ? '1' : '')
  }
  const last = rows(table).findLast(offer => isChosen(offer, offers))
  if (!last) return clear(['suppname', 'finalprice', 'finalpricelb'])
  const { suppname, enterprice } = last
  fill({ suppname, finalprice: enterprice, finalpricelb: isTicked(last.qyselected) ? byRoad : bySea })
}

const tickOne = '请至少勾选1项!'

/** Compares the offers of several suppliers for one material, and fixes supplier and price. */
export default comparison.workflow('8a8ad0a03ad4d348013ad57887d40797', '比价单（指定物料）', {
  '*': {
    hide: [`${table}.dutyprice`, `${table}.selected`],
    doAfterGetData: showWhen('suppname', Boolean, ['suppname', 'finalprice', 'finalpricelb']),
  },
  // The head of purchasing chooses.
  '8a8ad09441f05c060141f7aa9df2566e': {
    ...choosing('head', ['agreeBuyerFn']),
    submitBefore: [atLeastOne(offers, 'head', tickOne), consistent(offers, 'head')],
  },
  '8a8ace588644ba1801864860398e0428': {
    ...choosing('head', ['agreeBuyerFn'], { quote: 'price' }),
    submitBefore: [finalFromHead(offers), consistent(offers, 'head', 'tick'), confirmByHand(offers)],
  },
  // The leader chooses.
  '8a8ad09441f05c060141f7b4f1bf57cd': {
    ...choosing('leader', ['agreeBuyerFn', 'agreeMinisterFn']),
    submitBefore: [atLeastOne(offers, 'leader', tickOne), consistent(offers, 'leader')],
  },
  // The final choice.
  '8a8ad09441f05c060141f7bb072e5922': {
    ...deciding(['agreeBuyerFn', 'agreeMinisterFn', 'agreeLeaderFn']),
    submitBefore: [priceInForce(offers), chosenSupplier],
  },
  '8a8acee2802163020180270c9fab67f8': {
    ...deciding(['agreeBuyerFn', 'agreeMinisterFn']),
    edit: boxesOf('final'),
    hint: { [table]: agreeMeansHeadHint },
    watchers: onTap(offers, 'final', 'dutyprice'),
    submitBefore: [agreeMeansHead(offers), priceInForce(offers), chosenSupplier],
  },
  '8a8ad09441f05c060141f791e00651c9': reading('head'),
  '8a8ad09441f05c060141f7a00fdc5376': reading('head'),
  '8a8ad09441f05c060141f7a28b5b5449': reading('head'),
  '8a8ad09441f05c060141f7c9c9615b85': reading('final'),
  '8a8ad0a03ad4d348013ad5827ac30837': reading('final'),
  '8a8ad0a03e9df0f2013ea0e3e82c36fa': reading('final'),
})
