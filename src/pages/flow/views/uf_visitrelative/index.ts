import { assumed, defineForm, field, isYes, showWhen } from '@/flow'

/** Leave for a visit home, with tickets where they are to be booked. */
export default defineForm('uf_visitrelative', {
  bookticket: field.yesNo('是否订票', 'common'),
  uf_ticketinfo: field.table('订票信息', assumed({ airdate: field.date('出发日期'), route: field.text('行程') })),
})
  .outline({ begindate: field.date('开始日期'), enddate: field.date('结束日期') })
  .workflow('8a8ad0944733848d014738172b6235b2', '探亲假申请', {
    '8a8ad0944733848d0147380f4923136c': { doAfterGetData: showWhen('bookticket', isYes, 'uf_ticketinfo') },
  })
