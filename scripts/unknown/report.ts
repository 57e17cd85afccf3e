/*
 * Turns what `needsOf` found out about the forms into one printed text. It starts with the number
 * of missing names and how many forms suffer from each of four effects, then lists the forms under
 * headings, those with missing names in the order of `consequences`. A heading without forms is
 * left out, and within a section the forms keep the order of the given array.
 */
import { consequences } from '../../gateway/catalogue/names'
import type { Field } from '../../src/flow/definition/fields'
import type { Form } from '../../src/flow/definition/form'
import type { Needs } from './needs'

/**
 * `every` holds for an empty list, so without the length check a form with no reachable layout
 * would count as refused. An empty refusal still counts: `tryLayout` gives '' when the approver
 * was told nothing.
 */
const isRefused = ({ reached }: Needs) => reached.length > 0 && reached.every(({ refusal }) => refusal !== undefined)
const isClosed = ({ names }: Needs) => names.some(({ without }) => without === '表单打不开')

/**
 * Each key ends a printed line that starts with its number of forms; one form may count in
 * several.
 */
const counts: Record<string, (needs: Needs) => unknown> = {
  打不开: isClosed,
  能打开但每次提交都被拒绝: needs => !isClosed(needs) && isRefused(needs),
  '不知道任何布局，每个节点都只读': ({ form }) => !form.knowsLayouts,
  '有校验写在没有编号的布局里，不会执行': ({ names }) => names.some(({ without }) => without === '校验不执行'),
}

/** What the forms lack, the most pressing first. */
export function report(all: Needs[]): string {
  // Workflows with the same title show it once.
  const titled = ({ table, workflows }: Form<any, any>) => `${table} ${[...new Set(workflows.values())].join('、')}`
  const section = (heading: string, lines: string[], joint = '\n  ') =>
    lines.length ? [`${heading}（${lines.length} 个表单）\n  ${lines.join(joint)}`] : []
  const listed = (heading: string, find: (needs: Needs) => string[]) =>
    section(
      heading,
      all.flatMap(needs => {
        // A form gives one line at most, so the number of lines in the heading is the number of
        // forms.
        const found = [...new Set(find(needs))]
        return found.length ? [`${titled(needs.form)}：${found.join('、')}`] : []
      }),
    )
  const tables = (holds: (form: Form<any, any>) => boolean) => all.filter(({ form }) => holds(form)).map(({ form }) => form.table)
  const left = all.flatMap(({ names }) => names).length
  return `${[
    [
      `还有 ${left} 个名称待填写（npm run catalogue 列出它们）。没有它们时，${all.length} 个表单中：`,
      ...Object.entries(counts).map(([what, holds]) => `  ${all.filter(holds).length} 个${what}`),
    ].join('\n'),
    ...consequences.flatMap(consequence =>
      listed(`缺少以下名称：${consequence}`, ({ names }) =>
        names.flatMap(({ without, app, label }) => (without === consequence ? [`${app}（${label}）`] : [])),
      ),
    ),
    ...listed('样例在提交时被拒绝的其他原因', ({ reached }) => reached.flatMap(({ unseen, refusal }) => (unseen ? [] : (refusal ?? [])))),
    ...section(
      '不知道任何布局',
      tables(form => !form.knowsLayouts),
      ' ',
    ),
    ...section(
      '缺少完整的字段表，只显示概要',
      tables(form => form.isOutline),
      ' ',
    ),
    ...section(
      '只知道表名，申请没有事由、备注或附件时不能提交',
      tables(({ isOutline, fields }) => isOutline && Object.values<Field>(fields).every(({ assumed }) => assumed === 'usual')),
      ' ',
    ),
  ].join('\n\n')}\n`
}
