import { defineForm, field } from '@/flow'

const completion = ['sfzcsp', 'wcqkfj'] as const
const decisions = ['sfty', 'sftyzc'] as const

/** A change in how the company works or produces, up to the record of its completion. */
export default defineForm('uf_bggl', {
  title: field.text('标题'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  applydept: field.department('申请部门'),
  applydept2: field.department('二级部门'),
  techdept: field.checks('技术部门', '8a8ad0f85f38d891015f573488fc1317'),
  applytype: field.select('变更类别', '8a8ad0f85f38d891015f56d4660c0570'),
  bgzxbm: field.department('变更执行部门'),
  bgsxrq: field.date('变更生效日期'),
  sfzcsp: field.yesNo('是否总裁审批', 'staff'),
  sfty: field.yesNo('是否同意（质管部意见', 'staff'),
  sftyzc: field.yesNo('是否同意（总裁）', 'staff'),
  describ: field.longText('原因描述'),
  cxxcl: field.files('变更可行性支持材料'),
  wcqkfj: field.files('完成情况附件'),
  attch: field.files('附件'),
}).workflow('8a8ad0f85f38d891015f5737c5b31350', '变更管理流程', {
  '8a8ad0f85f38d891015f5736f6f5133a': { hide: [...completion, ...decisions] },
  '8a8ad0f85f38d891015f57374ed81344': { hide: [...completion, ...decisions] },
  // The president decides.
  '4028a181775296bb017752aeba0f002f': { hide: completion, edit: ['sftyzc!'] },
  // The completion is recorded.
  '8a8acee2774e05e60177528ae5f81169': { hide: decisions, edit: ['wcqkfj!'] },
  '8a8acee2774e05e60177528a88c9113c': { hide: decisions },
  '8a8acee278356ff5017838f743c16a33': { hide: decisions },
})
