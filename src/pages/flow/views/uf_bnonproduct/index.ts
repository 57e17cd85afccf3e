import { beside, defineForm, field, requireWhen } from '@/flow'

const goesToSap = '8a8ad0944955204c0149556e73e702d3'
const forSap = ['sapattach', 'begindate', 'enddate'] as const
const watchIssap = requireWhen('issap', goesToSap, forSap)

/** Approves the prices that go into the list for B-class materials. */
export default defineForm('uf_bnonproduct', {
  flowno: field.text('单号'),
  issap: field.select('是否导入SAP', beside(goesToSap)),
  sapattach: field.files('SAP附件'),
  begindate: field.date('开始日期'),
  enddate: field.date('结束日期'),
})
  .outline({ suppname: field.text('供应商'), bomname: field.text('物料名称'), price: field.money('价格') })
  .workflow('8a8ad09448f76bc801494f6625dc7443', 'B类非生产物料价格审批', {
    any: {},
    'sap-flag': { task: '填写是否导入SAP及有效日期', edit: ['issap', ...forSap], watchers: { issap: watchIssap } },
  })
