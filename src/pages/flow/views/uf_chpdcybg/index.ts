import { beside, defineForm, field, type PageOf } from '@/flow'

const workshopCount = '8a8ad0de6628dc2c0166a0289fcd11f3'

const report = defineForm('uf_chpdcybg', {
  pandianleixing: field.select('盘点类型', beside(workshopCount)),
  ckpdykbl: field.text('仓库盘点盈亏比例'),
  rjpdshbl: field.text('溶剂盘点损耗比例'),
  cjpykjdz: field.text('车间盘盈亏绝对值'),
}).outline()

/** The field in which each type of count states its difference. */
const differenceOf: Record<string, 'ckpdykbl' | 'rjpdshbl' | 'cjpykjdz'> = {
  [workshopCount]: 'cjpykjdz',
  '8a8ad0de6628dc2c0166a0289fcd11f4': 'ckpdykbl',
  '8a8ad0de6628dc2c0166a0289fcd11f5': 'rjpdshbl',
}

/** A report holds only the difference of its type. */
function watchPandianleixing({ formData, opening, edit, require, clear }: PageOf<typeof report>) {
  const applying = differenceOf[formData.pandianleixing]
  for (const key of Object.values(differenceOf)) {
    edit(key, !applying || key === applying)
    require(key, key === applying)
    // Without a type he may have entered any of them before.
    if (key !== applying && (applying || !opening)) clear(key)
  }
}

/** Reports the difference that a stock count found. */
export default report.workflow('8a8ad0de6628dc2c0166a3ad2dc54257', '存货盘点差异报告', {
  any: {},
  'count-type': {
    task: '选择盘点类型',
    edit: ['pandianleixing'],
    watchers: { pandianleixing: watchPandianleixing },
  },
})
