import { defineForm, field } from '@/flow'

/** Asks for an account in one of the company's systems. */
export default defineForm('uf_ad_itaccount', {})
  .outline({ systemname: field.text('申请系统'), rights: field.longText('所需权限') })
  .workflow('8a8ad0a0390e430401392d8dc24e2f37', 'IT账号申请')
