import { defineForm, field, keysOf, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const problem = {
  wtgs: field.text('问题概述'),
  scdept: field.department('审查部门'),
  describe: field.longText('问题描述'),
  personliable: field.person('责任人'),
  suggest: field.longText('整改建议'),
  term: field.text('整改期限'),
  wcdate: field.date('完成日期'),
  confirm: field.text('整改确认'),
}
const review = {
  scdept: field.department('审查部门'),
  scdate: field.date('审查日期'),
  conclusion: field.longText('审查结论'),
  files: field.files('审查附件'),
}
const reviews = {
  uf_pssrsycj: field.table('使用车间审查', review),
  uf_psssrxmfzbm: field.table('项目负责部门审查', review),
  uf_pssrsbgl: field.table('设备管理审查', review),
  uf_pssrhab: field.table('环安部审查', review),
  uf_pssrsyxbm: field.table('受影响部门审查', review),
  uf_pssrqtbm: field.table('其他部门审查', review),
}
const startUp = defineForm('uf_pssrscglb', { uf_pssrwtqdhz: field.table('问题清单', problem), ...reviews })
  .outline()
  .asks<typeof lookups>()

const toRecord = ['scdate', 'conclusion', 'files'] as const

/** Everybody sees and records only what concerns his own unit and those below it; all of it when the server refuses to name them. */
async function keepToOwnBranch({ find, userInfo, rows, show, edit, require }: PageOf<typeof startUp>) {
  const branch = await onRefusalOnly(find.branchOf(userInfo.id), undefined)
  const isOwn = ({ scdept }: { scdept: string }) => !branch || branch.some(({ id }) => id === scdept)

  for (const row of rows('uf_pssrwtqdhz')) if (row.scdept && !isOwn(row)) show(keysOf(problem), false, row)
  for (const table of keysOf(reviews)) {
    const all = rows(table)
    show(table, all.every(({ scdept }) => scdept) && all.some(isOwn))
    for (const row of all) {
      show(keysOf(review), isOwn(row), row)
      edit(toRecord, isOwn(row), row)
      require(toRecord, isOwn(row), row)
    }
  }
}

/** The departments' safety review of a plant before it is started, and the problems that they found. */
export default startUp.workflow('8a8ad0de6628dc2c01667087f72825ad', '开车前安全审查', {
  '8a8ad0de6628dc2c016670a6d0be2693': {},
  // The departments record their reviews. Until the server has named his unit, he can open nobody's attachments.
  '8a8ad0de6628dc2c0166713c9c7d31c8': { hide: keysOf(reviews), doAfterGetData: keepToOwnBranch },
  '8a8ad0de6628dc2c0166714344c7327b': {},
  '8a8ad0de6628dc2c0166714ac2343399': {},
  '8a8ad0de6628dc2c0166714e149434fe': {},
})
