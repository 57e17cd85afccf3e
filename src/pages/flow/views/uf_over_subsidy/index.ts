import { beside, defineForm, field, showBy } from '@/flow'

const transferred = '8a8ad0c367a0b4aa0167b60d71f35b6e'

const watchCategory = showBy('category', {
  [transferred]: ['newworkplace1', 'newpsot'],
  '8a8ad0c367a0b4aa0167b60d71f35b6f': 'pxd1',
  '8a8ad0c367a0b4aa0167b60d71f35b70': 'zcgzd1',
})

/** A subsidy for working elsewhere; its category says which place is asked for. */
export default defineForm('uf_over_subsidy', {
  category: field.select('补贴类别', beside(transferred)),
  newworkplace1: field.text('新工作地'),
  newpsot: field.post('新岗位'),
  pxd1: field.text('培训地'),
  zcgzd1: field.text('支持工作地'),
})
  .outline({ amount: field.money('补贴金额') })
  .workflow('8a8ad0c367a0b4aa0167b6323a265e68', '异地工作补贴申请', {
    any: { doAfterGetData: watchCategory },
    'place-by-category': {
      task: '选择补贴类别，填写相应的工作地',
      edit: ['category', 'newworkplace1!', 'newpsot!', 'pxd1!', 'zcgzd1!'],
      watchers: { category: watchCategory },
    },
  })
