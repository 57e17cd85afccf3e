import { defineForm, field } from '@/flow'

/** An application concerning a bill of exchange. */
export default defineForm('uf_inbillapply', {})
  .outline({ drawer: field.text('出票单位'), amount: field.money('票据金额'), expiredate: field.date('到期日期') })
  .workflow('8a8ad0205caa0658015caefbe3307ff6', '票据申请')
