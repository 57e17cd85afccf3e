import { assumed, defineForm, field } from '@/flow'

/** Switches products over to new packaging. */
export default defineForm('uf_gylcpbzqh', {
  ...assumed({ switchdate: field.date('计划切换日期') }),
  uf_gylcpbzqh_sub: field.table(
    '切换明细',
    assumed({ product: field.text('产品名称'), oldpackage: field.text('原包装'), newpackage: field.text('新包装') }),
  ),
})
  .outline()
  .workflow('8a8acee2816d17530181805b5cf857e2', '供应链产品包装切换', {
    '8a8acee28184206a01818f64702b34fc': {
      // Whoever has too many lines takes some away.
      edit: ['uf_gylcpbzqh_sub'],
      remove: ['uf_gylcpbzqh_sub'],
      submitBefore: ({ rows, refuseIf }) => refuseIf(rows('uf_gylcpbzqh_sub').length > 5, '子表不得超过5行'),
    },
    '8a8acee28184206a018189477ec54e78': {},
    '8a8acee28184206a0181894860024ea1': {},
    '8a8acee28184206a01818948af484ec2': {},
    '8a8acee28184206a01818948e90a4ee3': {},
    '8a8acee28184206a0181894957134f04': {},
    '8a8acee28184206a01818a9992ab72bd': {},
  })
