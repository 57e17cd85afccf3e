import { assumed, defineForm, field, isYes, refuseAnswers } from '@/flow'
import { centres } from '../shared/ids'

const areaOtherThan = (area: string[]) =>
  ({ edit: ['area'], submitBefore: refuseAnswers({ area }, '所属区域不能为零售中心或者大客户中心!') }) as const

/** A region undertakes a business that an employee introduced, and tells what the customer bought. */
export default defineForm('uf_businessundertaking', {
  area: field.department('所属区域'),
  iforder: field.yesNo('是否下单'),
  uf_bu_sub: field.table(
    '客户消费明细',
    assumed({ wlname: field.text('产品名称'), gmsl: field.number('购买数量'), cpcjje: field.money('成交金额') }),
  ),
})
  .outline({ linkman: field.text('联系人'), linkphone: field.text('联系电话'), businessprief: field.longText('业务简介') })
  .workflow('8a8acee27bd3b338017bda4f49d13131', '全员营销业务承接单', {
    '8a8ad0007d26f91d017d30f55c7e0feb': areaOtherThan([centres.retail, centres.keyAccounts]),
    '8a8acee2830dd4a701831226d4e05b18': areaOtherThan([centres.retail, centres.keyAccounts, '8a8ad0ff7ee1db41017f2fea6cf37fb9']),
    '8a8acee27bed8fd6017bf164a6af6242': {
      edit: ['uf_bu_sub', 'uf_bu_sub.wlname', 'uf_bu_sub.gmsl', 'uf_bu_sub.cpcjje'],
      submitBefore: ({ formData, rows, refuseIf }) =>
        refuseIf(isYes(formData.iforder) && !rows('uf_bu_sub').length, '请至少输入一条客户消费明细信息'),
    },
    '8a8acee27bed8fd6017bf1643e176216': {},
    '8a8acee27bed8fd6017bf1671e3062c0': {},
    '8a8acee27bed8fd6017bf16ccc6063b6': {},
    '8a8acee27f6289af017f62f070750fe1': {},
    '8a8acee28334dd570183358347a220af': {},
  })
