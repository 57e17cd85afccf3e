import { defineForm, field, onAnyFailure } from '@/flow'
import type * as lookups from './lookups.server'

const withoutSuppliers = { hide: ['uf_phstest_rstsub.suppliername'] } as const

/** Reports how the samples that suppliers sent in did in their tests. */
export default defineForm('uf_phstest_result', {
  flowno: field.text('申请编号'),
  applydate: field.date('申请日期'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  applyflow: field.record('关联采购来样测试申请单', '8a8ad0b3659ca0790165a26bf0ae11f0'),
  jsbm: field.select('技术部门', '8a8acee26bd04276016bdfbad44669d3'),
  testrecord: field.record('实验记录表', '8a8ad09454c83f6f0154cd84852c066f'),
  uf_phstest_rstsub: field.table('采购部来样测试反馈子表', {
    materialnm: field.record('原料名称', '8a8ad0944c305396014c555c512b39cb'),
    materialcode: field.text('原料型号'),
    suppliername: field.text('供应所名称'),
    ifcheckout: field.yesNo('来样是否合格'),
    testresult: field.longText('实验结论'),
  }),
})
  .asks<typeof lookups>()
  .workflow('8a8ad0944c305396014c590d849e6fa2', '采购部来样测试反馈流程', {
    '8a8ad0944c305396014c59082deb6f3f': withoutSuppliers,
    '8a8ad0944c305396014c5908ae656f4a': withoutSuppliers,
    '8a8acee27c7c82f9017c7d86d7eb498f': {},
    '8a8acee27c7c82f9017c7d92ae644eea': {
      defaults: {
        applydate: 'currentDate',
        applier: 'currentUser',
        applydept: ({ formData, find }) => onAnyFailure(find.departmentOf(formData.applier), undefined),
        'uf_phstest_rstsub.suppliername': ({ value }, row) => onAnyFailure(value.supplierOfSample(row.materialnm), undefined),
      },
    },
  })
