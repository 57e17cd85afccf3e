import { defineForm, field, type PageOf } from '@/flow'

const relief = defineForm('uf_unioncoast', {
  uf_safefund: field.table('补助明细', { bzjyje: field.money('补助金额'), visitsituation: field.longText('走访情况') }),
}).outline()

/** Only this workflow asks for visits. */
const withVisits = '8a8ad0944cca5e8c014cd4c187f8109f'
const visitFrom = 30_000

/** A large relief needs the report of a visit. */
function watchBzjyje({ workflowid, rows, require }: PageOf<typeof relief>) {
  if (workflowid !== withVisits) return
  for (const row of rows('uf_safefund')) require('visitsituation', Number(row.bzjyje) >= visitFrom, row)
}

/** The union's relief for employees in need. */
export default relief
  .workflow('8a8ad0944cca5e8c014cd46a9bf40857', '工会补助申请')
  .workflow(withVisits, '工会救助申请')
  .layouts({
    '8a8acee27b70af41017b720f366b4f92': { submitBefore: ({ confirm }) => confirm('请确认是否在签字栏中体现补助金额了吗?') },
    '8a8ad0944c305396014c5890c4fa3ad6': {},
    '8a8ad0944c6901a3014c693c26ff0644': {},
    '8a8ad0944c6901a3014c699b23f4386f': {},
    '8a8ad0944c6901a3014c69a40b203a18': {},
    '8a8ad0944c6901a3014c69a4667f3a3d': {},
    '8a8ad0944c6901a3014c69c23e153b20': {},
    '8a8ad0944c6901a3014c69c3ba263b90': {},
    '8a8ad0944c6901a3014c69c5de1f3bb6': {},
    '8a8ad0944c6901a3014c69c87ad33c29': {},
    '8a8ad0944c6901a3014c69c91c533c4e': {},
    '8a8ad0944c6e3427014c6eb67700113a': {
      edit: ['uf_safefund.bzjyje', 'uf_safefund.visitsituation'],
      watchers: { uf_safefund: watchBzjyje },
    },
    '8a8ad0944c7cc8bd014c932bda605131': {},
    '8a8ad0944cca5e8c014cd47b80a9096b': {},
    '8a8ad0944cca5e8c014cd482e8f609b1': {},
    '8a8ad0944cca5e8c014cd484537309f2': {},
    '8a8ad0944cca5e8c014cd4e3a2fc1689': {},
  })
