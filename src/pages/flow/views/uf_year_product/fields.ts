/*
 * Declares the fields of a yearly development plan and, in its table, those of each project. The
 * columns in `project` stand apart because the page hides them as a group in rows that are not the
 * user's. `ownAreas` serves both the choice of areas here and the flag that is set on submission.
 */
import { assumed, beside, defineForm, field, type PageOf } from '@/flow'
import { areaflag } from '../shared/research'
import type * as lookups from './lookups.server'

/** A plan with a project in one of these areas is an area's. */
export const ownAreas = [
  '8a8acee27bbf4a5f017bbf99ca5f178a',
  '8a8acee27bbf4a5f017bbf99ca5f178b',
  '8a8acee27bbf4a5f017bbf99ca5f178c',
  '8a8acee27bbf4a5f017bbf99ca5f178d',
]

/** What only the people of a project get to see of it. */
export const project = {
  productname: field.text('产品名称'),
  productno: field.text('产品编号'),
  syb: field.record('事业部'),
  lxtype: field.select('立项类型'),
  projecttype: field.select('项目类别'),
  projectpe: field.select('项目类型'),
  lxlb: field.select('立项类别'),
  productlevel: field.select('产品档次'),
  ygml: field.text('预估毛利'),
  cpmb: field.longText('产品目标'),
  gnmd: field.longText('功能卖点'),
  hxjszb: field.longText('核心技术指标'),
  jpflag: field.select('有无竞品'),
  dbjp: field.text('对标竞品'),
  snxlyg: field.text('首年销量预估'),
  cpjl: field.person('产品经理'),
  proleader: field.person('项目负责人'),
  starttime: field.date('开始日期'),
  endtime: field.date('完成日期'),
  cpzjyj: field.longText('产品总监意见'),
}

/**
 * A column added to `project` is hidden along with the rest in other people's rows; one added only
 * here stays visible there unless a node names it.
 */
export const plan = defineForm('uf_year_product', {
  ...assumed({ year: field.text('计划年度') }),
  areaflag,
  uf_y_prosub: field.table('开发项目', {
    ...project,
    zrgcs: field.person('责任工程师'),
    qrzrgcs: field.person('确认责任工程师'),
    devmen: field.people('开发人员'),
    jszj: field.people('技术总监'),
    jszjyj: field.longText('技术总监意见'),
    newarea: field.checks('区域', beside(ownAreas[0]!)),
    qyfzr: field.people('区域负责人'),
    qyyj: field.longText('区域意见'),
    qyqzyj: field.longText('区域签字意见'),
  }),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof plan>
