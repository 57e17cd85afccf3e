import { choose, defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** Confirms money that came back to the company. */
export default defineForm('uf_payregist', {
  company: field.select('所属公司', lists.companies),
  flowno: field.text('单号'),
  applier: field.person('登记人'),
  applydept: field.department('登记部门'),
  applydate: field.date('登记日期'),
  unit: field.text('退款单位'),
  accountdate: field.date('到账日期'),
  belongwf: field.select('所属流程', '8a8ad0de60b0262b0160d9d77e435038'),
  money: field.money('到账金额'),
  concent: field.longText('退款内容'),
  attch: field.files('附件'),
}).workflow('8a8ad0de60b0262b0160d9e1a38c558d', '付款退回确认单流程', {
  '8a8ad0de60b0262b0160d9dd2e3f549a': {},
  '8a8ad0de60b0262b0160d9dd871754ba': {
    // Here the options are named from their lists where the record brings no names.
    async doAfterGetData(page) {
      const { formData } = page
      for (const key of ['company', 'belongwf'] as const)
        if (formData[key] && !formData[`${key}_name`]) await choose(page, key, formData[key])
    },
  },
})
