import { decisive, defineForm, field, requireWhen } from '@/flow'

const checkedLineByLine = '8a8acee272b57a330172bb1d33d706b7'

/** Reports the differences of a stock count, material by material. */
export default defineForm('uf_chpdcybglc', {
  inventorytype: field.select('盘点类型'),
  uf_chpdcybglcsub: field.table('盘点差异明细', {
    ...decisive({ material: field.text('物料名称'), difference: field.number('差异数量') }),
    jcqk: field.longText('检查情况'),
  }),
})
  .outline()
  .workflow('8a8acee272b57a330172b76ee4e73e7f', '存货盘点差异报告流程', {
    any: {},
    findings: {
      task: '逐行填写检查情况',
      edit: ['uf_chpdcybglcsub.jcqk'],
      doAfterGetData: requireWhen('inventorytype', checkedLineByLine, 'uf_chpdcybglcsub.jcqk'),
    },
  })
