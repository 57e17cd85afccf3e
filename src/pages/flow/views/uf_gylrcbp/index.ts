import { askAnew, beside, decisive, defineForm, field, onAnyFailure } from '@/flow'
import type * as lookups from './lookups.server'
import { orderedByText } from './passages'

/** Ranks the talents of the supply chain, each within his career passage. */
export default defineForm('uf_gylrcbp', {
  uf_gylrcbpdetail: field.table('人员明细', {
    ...decisive({ name: field.text('姓名'), post: field.post('岗位') }),
    passage: field.select('职业通道', beside(orderedByText)),
    nrank: field.select('新职级'),
  }),
})
  .outline()
  .asks<typeof lookups>()
  .workflow('supply-chain-talents', '供应链人才报批', {
    any: {},
    'choose-rank': {
      task: '为每人选择通道和职级',
      edit: ['uf_gylrcbpdetail.passage', 'uf_gylrcbpdetail.nrank'],
      watchers: {
        // No rank of one passage stays under another.
        'uf_gylrcbpdetail.passage': async (page, row) => {
          const asked = row.passage && onAnyFailure(page.find.ranks(row.passage), undefined)
          const ranks = (await askAnew(page, 'nrank', asked, row)) ?? []
          if (ranks.length || !page.opening) page.setOptions('uf_gylrcbpdetail.nrank', ranks, row)
        },
      },
    },
  })
