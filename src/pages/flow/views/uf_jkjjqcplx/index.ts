import { assumed, beside, defineForm, field, requireWhen, showWhen } from '@/flow'

/** Both questions of the form have this answer. */
const yes = '8a8ad0f8682c7f36016835cb3ad51892'

const showCustomer = showWhen('sfzskh', yes, 'scosumer', 'fcosumer')
/** A regular customer is chosen, any other is named in words. */
const watchSfzskh = [showCustomer, requireWhen('sfzskh', yes, 'scosumer', 'fcosumer')]
const reading = { doAfterGetData: [showCustomer, showWhen('xnyz', yes, [], 'xnyzf')] }

/** Starts the development of a furniture paint for one customer. */
export default defineForm('uf_jkjjqcplx', {
  ...assumed({ proname: field.text('产品名称') }),
  sfzskh: field.select('是否正式客户', beside(yes)),
  scosumer: field.customer('正式客户'),
  fcosumer: field.text('非正式客户'),
  xnyz: field.select('性能是否一致'),
  xnyzf: field.longText('性能差异说明'),
})
  .outline()
  .workflow('8a8ad0f8681240a201682add122f3314', '家具漆客户产品立项', {
    '8a8ad0f8685f1ae1016879799f5b6c42': { edit: ['sfzskh', 'scosumer', 'fcosumer'], watchers: { sfzskh: watchSfzskh } },
    '8a8ad0f86913ed71016922393ba315e6': reading,
    '8a8ad0f8681240a201682aec23f33a9e': reading,
    '8a8ad0f8685f1ae10168797849006b6f': reading,
    '8a8ad0f8685f1ae10168797a41966cad': reading,
    '8a8ad0f8685f1ae10168797af3176d18': reading,
    '8a8ad0f8690eed8d016912b41a056adc': reading,
  })
