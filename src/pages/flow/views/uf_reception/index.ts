import { defineForm, field, onRefusalOnly, type PageOf } from '@/flow'

const reception = defineForm('uf_reception', {
  jiedaididian: field.select('接待地点'),
  receivedate: field.date('接待日期'),
}).outline()

/** A request for this place goes on only from the day of the reception. */
const waitingPlace = '8a8acee27b7d83bc017b7e1c91891ddb'

async function awaitReception({ formData, value, refuseIf }: PageOf<typeof reception>) {
  const today = await onRefusalOnly(value.serverDate(), '')
  if (today)
    refuseIf(formData.jiedaididian === waitingPlace && formData.receivedate > today, '接待时间未结束，请在接待时间结束后再提交流程')
}

/** Asks to receive guests. */
export default reception.provisional().workflow('reception', '接待申请', {
  '8a8ad0a0390e430401392d768def2d83': { submitBefore: awaitReception },
  '8a8acee273a679500173a69a8dfa110e': {},
  '8a8acee273a679500173a69e0c531287': {},
  '8a8ad0944df9c57f014e0037841301a1': {},
  '8a8ad0a0390e430401392d4f15cf2871': {},
  '8a8ad0a0390e430401392d52829428fd': {},
  '8a8ad0a0390e430401392d6ddb502ab8': {},
  '8a8ad0a0390e430401392d6ec8012b1e': {},
  '8a8ad0a0390e430401392d72f78a2d03': {},
})
