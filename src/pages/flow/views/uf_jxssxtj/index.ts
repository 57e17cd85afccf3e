import { assumed, defineForm, field, num, type PageOf, plus } from '@/flow'
import { saleTypes } from '../shared/creditSales'
import type * as lookups from './lookups.server'

const adjustment = defineForm('uf_jxssxtj', {
  distrcode: field.record('经销商编码'),
  ...assumed({ distrname: field.text('经销商名称') }),
  zstjed: field.money('正式调减额度'),
  lstjed: field.money('临时调减额度'),
  zstjedxy: field.money('正式调减额度(信用)'),
  zstjeddy: field.money('正式调减额度(抵押)'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof adjustment>

function lowerCreditLines({ formData: { distrcode, zstjed, lstjed, zstjedxy, zstjeddy }, updateList }: Page) {
  const by = <Question>(amount: string, lower: (amount: string) => Question) => (num(amount) > 0 ? [lower(plus(amount))] : [])
  return updateList(ask => [
    ...by(zstjed, amount => ask.lowerFormalLine(distrcode, amount)),
    ...by(lstjed, amount => ask.lowerTemporaryLine(distrcode, amount)),
    ...by(zstjedxy, amount => ask.lowerFormalDetail(distrcode, saleTypes.unsecured, amount)),
    ...by(zstjeddy, amount => ask.lowerFormalDetail(distrcode, saleTypes.secured, amount)),
  ])
}

/** Lowers the credit lines that a dealer has. */
export default adjustment.workflow('8a8ad0de69fb3c63016a09e317dc103e', '经销商授信调整', {
  'lower-lines': {
    task: '提交时调减经销商的授信额度',
    submitBefore: lowerCreditLines,
    writes: ['lowerFormalLine', 'lowerTemporaryLine', 'lowerFormalDetail'],
  },
})
