import { defineForm, field, type PageOf, type Row } from '@/flow'
import type * as lookups from './lookups.server'

/** The bottom-line item only takes points away. */
const score = (label: string) => field.number(label, { signed: true })

export const appraisal = defineForm('uf_corporateculture', {
  jobno: field.text('工号'),
  sjpg: field.number('健康项评分'),
  aqjb: field.number('安全级别'),
  sjzf: field.number('上级评分合计'),
  glrzf: field.number('关联人评分合计'),
  sljzf: field.number('上两级评分合计'),
  rlzf: field.number('人力评分合计'),
  rlfpzf: field.number('人力复评合计'),
  average: field.number('平均总分'),
  average2: field.number('各项平均分合计'),
  zzpf: field.number('最终评分'),
  assessmentresults: field.select('考评结果'),
  uf_assess_child: field.table('考评项目', {
    module: field.text('模块'),
    grade: field.number('赋分'),
    zp: field.number('自评'),
    sjpg: score('上级评分'),
    glrpg: score('关联人评分'),
    sljpg: score('上两级评分'),
    rlpg: score('人力评分'),
    rlfp: score('人力复评'),
    average: field.text('平均分'),
  }),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof appraisal>
export type Item = Row<typeof appraisal.fields, 'uf_assess_child'>

/** The scoring nodes in their order, each by its column. */
export const nodes = ['sjpg', 'glrpg', 'sljpg', 'rlpg', 'rlfp'] as const
export type Node = (typeof nodes)[number]
