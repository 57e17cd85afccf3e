import { assumed, defineForm, field, fixed, num, over, type PageOf, plus, times } from '@/flow'

/** The type codes of the invoices whose tax can be deducted. */
const deductible = ['004', '027', '028', '082', '084', '086', '087']

// That the rows and their total belong to this form is not confirmed: only its name says so.
const fee = defineForm(
  'uf_prom_accounts',
  assumed({
    uf_prom_detail: field.table('促销明细', { czfy: field.money('促销费用'), inputtax: field.money('进项税额') }),
    uf_fpqd: field.table('发票清单', { fplxdm: field.text('发票类型代码'), tax: field.money('税额') }),
  }),
).outline({ custname: field.customer('客户名称'), hjje1: field.money('合计金额') })
type Page = PageOf<typeof fee>

/** Each row is rounded by itself, so the shares need not add up to the tax. */
function calcTotalTaxInput({ formData: { hjje1 }, rows }: Page) {
  const tax = rows('uf_fpqd')
    .filter(({ fplxdm }) => deductible.includes(fplxdm))
    .reduce((total, invoice) => fixed(plus(total, invoice.tax), 2), '0')
  for (const row of rows('uf_prom_detail')) {
    if (num(tax) <= 0) row.inputtax = '0'
    else if (num(hjje1) > 0) row.inputtax = fixed(over(times(row.czfy, tax), hjje1), 2)
  }
}

/** Settles the fees of a promotion, over which the tax of their invoices is spread. */
export default fee.workflow('8a8acee27562ebdb0175684e774b5e7b', '促销结算', {
  any: {},
  'input-tax': { task: '核算发票的进项税', doAfterGetData: calcTotalTaxInput },
})
