import { inDays, type Sample } from '@gateway/sample'
import { personId, unitId } from '@gateway/tables/company'

const author = personId(11)
const province = unitId(5)
const created = inDays(-3)
const year = created.slice(0, 4)
const years = [year, String(Number(year) + 1)]
const fees = {
  '8a8ad0a03e35f8e8013e3a18003a0fe6': 420000,
  '8a8ad0a03e35f8e8013e3a19f2e21021': 260000,
  '8a8ad0a03e35f8e8013e3a19f2e21020': 180000,
  salaries: 950000,
}

export const sample: Sample = {
  main: {
    creatperson: author,
    creatdate: created,
    department: province,
    budgetorg: province,
    budgetmonth: inDays(28).slice(0, 7),
    fee1: 68000,
    incomebudget: 2400000,
    fees: 2.83,
    rate: 3.5,
    yearfeesum: 860000,
    reason: '下月门店推广及油漆工培训费用预算',
  },
  tables: {
    uf_cashreimbursement: [
      { secondmemu: 'month-promotion', budgetamount: 50000 },
      { secondmemu: 'month-training', budgetamount: 18000 },
    ],
  },
  layouts: { '8a8ad0945548e36a0155afdbb2824ba1': { main: { department: '', incomebudget: '', fees: '', rate: '', yearfeesum: '' } } },
  choices: { 'uf_cashreimbursement.secondmemu': { 'month-promotion': '门店推广费', 'month-training': '培训费' } },
  others: {
    uf_marketplan: [{ name: author, attachprovince: province }],
    uf_monthratesetting: years.map(year => ({ year, province, rate: 3.5 })),
    uf_monthincometest: [1500000, 900000].map(monthprice1 => ({
      province,
      yearbudget: year,
      monthbudget: String(Number(created.slice(5, 7))),
      monthprice1,
    })),
    uf_yearmarketing_data: years.flatMap(year =>
      Object.entries(fees).map(([feetype, thisamount]) => ({ province, year, feetype, thisamount })),
    ),
  },
}
