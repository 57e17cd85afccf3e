import { defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const shownOnly = { saved: false } as const

const kpiFields = {
  addnum: field.number('加分'),
  selfnum: field.number('自评合计', shownOnly),
  otherchecktotal: field.number('考评合计', shownOnly),
  hrtotalnum: field.number('人力核定合计', shownOnly),
  finaltotalnum: field.number('最终得分合计', shownOnly),
  companyscore: field.number('公司评分', shownOnly),
  resultList_2: field.table(
    '考核指标',
    {
      sno: field.text('序号'),
      checkindex: field.text('指标编号'),
      checkindexname: field.text('考核指标'),
      checknum: field.text('分值'),
      checknorm: field.longText('考核标准'),
      checkman: field.text('考评人编号'),
      checkmanname: field.text('考评人'),
      selfcheck: field.number('自评分'),
      othercheck: field.number('考评分', { signed: true }),
      finalnum: field.number('最终得分'),
      remark1: field.longText('评分说明'),
      hrcheck: field.number('人力核定分'),
      hrremark: field.longText('人力说明'),
    },
    shownOnly,
  ),
}

export const check = defineForm('uf_check_flowmain', {
  reqman: field.person('申请人'),
  yearmonth: field.text('考核月份'),
  bprrylx: field.select('被评人员类型'),
  ...kpiFields,
  /** The ids of the rows that the signed-in user rates. */
  ownRows: field.memo<string[]>(),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof check>
