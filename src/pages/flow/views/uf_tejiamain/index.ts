import { defineForm, field, fixed, type Layout, num, type PageOf, times } from '@/flow'
import { pickers } from '../shared/ids'
import type * as lookups from './lookups.server'

const discount = defineForm('uf_tejiamain', {
  title: field.text('标题'),
  flowno: field.text('单号'),
  sqr: field.person('申请人'),
  sqbm: field.department('申请部门'),
  sxrq: field.date('生效日期'),
  enddate: field.date('失效日期'),
  sqrq: field.date('申请日期'),
  cusname: field.record('客户名称', pickers.customerName),
  cusno: field.text('客户编号'),
  bz: field.longText('说明'),
  transportprice: field.money('每公斤运费'),
  includspecialbom: field.text('含特殊品类产品'),
  uf_tejiasub: field.table(
    '客户价格折扣支持申请子表',
    {
      seqno: field.integer('序号', { numbered: true }),
      cp: field.record('产品', '8a8ad0a03ab67b0c013ab9e7f42270af'),
      gg: field.text('规格'),
      jxj: field.money('经销价'),
      fdbl: field.number('上下浮动比率（%）'),
      sqtj: field.money('本次价格申请'),
      tjbl: field.number('特价比率（%）'),
      yf: field.money('运费'),
    },
    { perLine: 3 },
  ),
}).asks<typeof lookups>()
type Page = PageOf<typeof discount>

/**
 * The freight of each product whose spec is its weight, such as `18KG`. That of any other was entered. After a return it may as well be that
 * of a weight which has been corrected, so he can put it right.
 */
function watchTransportprice({ formData: { transportprice }, rows, returned, edit }: Page) {
  if (isNaN(Number(transportprice))) return
  for (const row of rows('uf_tejiasub'))
    if (row.gg.includes('KG') && !isNaN(num(row.gg))) row.yf = fixed(times(row.gg, transportprice), 2)
    else if (returned) edit('yf', true, row)
}

/** Marks a request with a product of the special category. Only a corrected one loses the mark. */
async function markSpecialProducts({ formData, rows, returned, valueList }: Page) {
  const found = await valueList(ask => rows('uf_tejiasub').map(({ cp }) => ask.specialProduct(cp)))
  if (found.some(Boolean) && Number(formData.includspecialbom) <= 20) formData.includspecialbom = '1'
  else if (returned && formData.includspecialbom === '1') formData.includspecialbom = '0'
}

const review: Layout<typeof discount.fields> = { hide: ['transportprice', 'uf_tejiasub.yf', 'uf_tejiasub.seqno'] }
const withFreight: Layout<typeof discount.fields> = { hide: ['uf_tejiasub.seqno'] }

/** Special prices for one customer, for a time. */
export default discount.workflow('8a8ad0f85b7ec287015b7fbff4886a38', '客户价格折扣支持申请', {
  '*': { hide: ['includspecialbom'] },
  '8a8ad0c35c6f0f63015c7ffb90bf22f5': review,
  '8a8ad0c35c6f0f63015c7ffd2663240c': review,
  '8a8ad0f85b7ec287015b7fbdd64b6a22': { hide: ['transportprice', 'uf_tejiasub.yf'] },
  '8a8ad0f85b7ec287015b8a271e9b47ca': {
    ...withFreight,
    edit: ['transportprice'],
    watchers: { transportprice: watchTransportprice },
    submitBefore: markSpecialProducts,
  },
  '8a8ad0f85b7ec287015b8a38555748b0': withFreight,
  '8a8ad0f85c1ace46015c1e269c290427': withFreight,
})
