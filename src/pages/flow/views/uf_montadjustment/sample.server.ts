import { inDays, type Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'

const province = unitId(6)
const month = inDays(0).slice(0, 7)

export const sample: Sample = {
  main: { reason: '新品上市，调减会议费，增加门店推广费和差旅费' },
  // The annual budget of the second row has changed since, and the third leaves less than was applied for.
  tables: {
    uf_montadjustment_zb: [
      { secondmemu: 'promotion', ndysfy: 360000, byjhfy: 30000, ljsqfy: 28000, applyquota: 2000 },
      { secondmemu: 'travel', ndysfy: 120000, byjhfy: 10000, ljsqfy: 9600, applyquota: 1000 },
      { secondmemu: 'meetings', ndysfy: 96000, byjhfy: 10000, ljsqfy: 5000, applyquota: -3000 },
    ].map(row => ({ ...row, ysgk: province, month })),
  },
  choices: { 'uf_montadjustment_zb.secondmemu': { promotion: '门店推广费', travel: '差旅费', meetings: '会议费' } },
  others: {
    v_ndys_zzbb: [
      { province, secondmemu: 'promotion', totaolamount: 360000 },
      { province, secondmemu: 'travel', totaolamount: 125000 },
      { province, secondmemu: 'meetings', totaolamount: 96000 },
    ],
    v_monthbudgetcostapply: [5000, 3000].map(applyamount => ({ applydate: month, budgetitem: 'meetings', region: province, applyamount })),
  },
}
