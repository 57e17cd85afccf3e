import { defineForm, field } from '@/flow'

/** Asks for access to a network. */
export default defineForm('uf_ad_itnetreq', {})
  .outline({ description: field.longText('网络需求') })
  .workflow('8a8ad0a0390e430401392d9081bc2f65', 'IT网络申请')
