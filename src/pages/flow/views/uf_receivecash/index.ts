import { onAnyFailure, onRefusalOnly, refuseIfFound, showWhen } from '@/flow'
import { uses } from '../shared/receiptLines'
import { offsetFields, type Page, receipt, receiptVouchers } from './fields'

const offsetTypes = ['8a8acee27edc3252017edc705aca01f4', '8a8acee27edc3252017edc705acb01f5']
const researchedType = '8a8ad0f85dfe31f2015e037a62e54ea4'
const offsetVoucherNodes = ['8a8ad0287f43b942017f487c33c65cdc', '8a8ad0a03b04431e013b090f837029df']

function showQuestions({ formData, rows, show }: Page) {
  show('isresearch', formData.paytype === researchedType)
  show('issj', rows('uf_receivecash1')[0]?.usedtype === uses.goods)
}

async function watchPaytype({ formData, show, value }: Page) {
  const isOffset = offsetTypes.includes(formData.paytype)
  show(['uf_bankdraft', ...receiptVouchers], !isOffset)
  show('uf_receive_voucher1', isOffset && offsetVoucherNodes.includes(await onAnyFailure(value.storedNode(), '')))
}

const showOffset = showWhen('paytype', offsetTypes, offsetFields, 'uf_bankdraft')

const withoutVouchers = [...receiptVouchers, 'uf_receive_voucher1', 'isresearch', 'issj'] as const

/** Books money received from customers. */
export default receipt
  .workflow('8a8ad0a03a9672d4013a973e45897236', '客户打款', {
    '8a8acee27682ec3301768304eb930610': {
      hide: [...offsetFields, 'uf_receive_voucher1'],
      edit: ['paytype'],
      doAfterGetData: showQuestions,
      watchers: { paytype: watchPaytype },
    },
    '8a8acee27682ec3301768308117106a0': { hide: withoutVouchers, edit: ['paytype'], watchers: { paytype: showOffset } },
  })
  .workflow('8a8ad0a03c621743013c6237506e0d7f', '客户收款单', {
    '8a8ad0a03c621743013c6247bdff194a': {
      hide: withoutVouchers,
      edit: ['relateflow'],
      doAfterGetData: showOffset,
      submitBefore: refuseIfFound(
        ({ formData, find }: Page) => onRefusalOnly(find.otherReceipts(formData.relateflow), []),
        '请勿重复关联相关收款单据',
      ),
    },
  })
  .layouts({
    '*': { hide: withoutVouchers, doAfterGetData: showOffset },
    '8a8acee27682ec330176830b6dab0782': {},
    '8a8acee27edd5d43017ee1893a8636b3': {},
    '8a8ad0944d28a18f014d313756071d2f': {},
    '8a8ad0a03a9672d4013a9742c257738d': {},
    '8a8ad0a03b09269d013b09321f1e0228': {},
    '8a8ad0a03eab0626013eaca710fc227b': {},
  })
