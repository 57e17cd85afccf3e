import { assumed, columnKeys, defineForm, field, keysOf, type PageOf } from '@/flow'
import { advise, totalPoints } from '../shared/partnerScores'
import type * as lookups from './lookups.server'

const business = {
  populationopt: field.select('当地人口'),
  brandopt: field.select('经营品牌'),
  coopyearsopt: field.select('合作年限'),
  lastsalesopt: field.select('上年销售额'),
  channelopt: field.select('销售渠道'),
  storenumopt: field.select('门店数量'),
  coloreqopt: field.select('调色设备'),
  busiteamopt: field.select('业务团队'),
  consteamopt: field.select('施工团队'),
  projdesireopt: field.select('项目意愿'),
}
const criteria = keysOf(business)

const assessment = defineForm('uf_coat_integ', {
  ...assumed({ custname: field.customer('客户名称') }),
  asesscore: field.integer('评估总分'),
  asesadvice: field.select('评估建议'),
  uf_custmbusi: field.table('客户经营情况', business),
})
  .outline()
  .asks<typeof lookups>()

async function scoreAndAdvise(page: PageOf<typeof assessment>) {
  const total = await totalPoints(page, page.rows('uf_custmbusi'), criteria)
  await advise(page, 'asesadvice', total)
  page.formData.asesscore = String(total)
}

/** Scores a dealer who is to sell paint together with its application, on ten criteria. */
export default assessment.workflow('8a8ad094505f277a01505ff68b860677', '涂装一体化客户评估', {
  '8a8ad094505f277a01505f419097032f': {
    edit: columnKeys('uf_custmbusi', criteria),
    submitBefore: scoreAndAdvise,
  },
  '8a8ad094505f277a01505fda57cc0515': {},
  '8a8ad094505f277a01505fe3cb98052c': {},
  '8a8ad094505f277a0150600f6ebd07e7': {},
  '8a8ad09450696953015074a004de24b3': {},
  '8a8ad094506969530150750bfce22dc9': {},
  '8a8ad094506969530150750d6b952e1b': {},
})
