import { compute, defineForm, field, plus } from '@/flow'

const adjustment = defineForm('uf_contract_increment', {
  contractid: field.record('合同名称', '8a8ad0f86abf444e016ac47616066f1f'),
  nowcontractsum: field.money('当前合同金额(万)'),
  currentcredit: field.money('直销客户欠款金额', { hint: '单位:元' }),
  newamount: field.money('预计新增发货金额(万)'),
  applycontractsum: field.money('调整后合同金额(>=50万)(万)'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  applydate: field.date('申请日期'),
  reason: field.longText('调整原因'),
  amountthisyear: field.money('本年完成量', { hint: '单位:元' }),
  incrementdetail: field.files('预计合同增量明细'),
  applyednum: field.text('本合同本年已申请次数'),
  customername: field.record('经销商', '8a8acee27a840697017a89263c1f1cc6'),
  signdept: field.department('签订部门'),
  branch: field.department('分部主管'),
  province: field.department('省区'),
})

const unshown = ['branch', 'province'] as const
const approval = { hide: ['customername', 'signdept', ...unshown] } as const

/** Raises the amount of a direct-sales contract. */
export default adjustment
  .workflow('8a8ad0f86abf444e016ac49c74ed09d4', '直销合同金额调整申请流程', {
    '8a8ad0f86abf444e016ac495dd5d7efd': approval,
    '8a8ad0f86abf444e016ac49a38a9098f': approval,
  })
  .workflow('8a8ad0c37226176901723a509c474263', '直销合同金额调整申请流程_bak20200522', {
    // The expected increase is entered.
    '8a8ace58847f4c3101847f7cb105087e': {
      hide: unshown,
      edit: ['newamount'],
      label: {
        nowcontractsum: '当前合同金额',
        newamount: '预计新增发货金额',
        applycontractsum: '调整后合同金额',
        incrementdetail: ' 预计合同增量明细',
      },
      hint: { currentcredit: '', amountthisyear: '' },
      watchers: { newamount: compute('applycontractsum', ['nowcontractsum', 'newamount'], plus) },
    },
  })
