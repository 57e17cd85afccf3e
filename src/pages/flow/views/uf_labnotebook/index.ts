import { currentReviewer, decisive, defineForm, field, showWhen } from '@/flow'
import { uf_labnotebooksub } from '../shared/research'

const itemsOfFirstTable = ['8a8ad09445abdf3b0145ac47613600c8', '8a8ad09445abdf3b0145ac47613600c9', '8a8ad094473d732b0147584299f12bbc']

/** An entry of the laboratory's notebook: the tests of one item. */
export default defineForm('uf_labnotebook', {
  testitemsel: field.select('测试项'),
  fivepers: field.person('审批人'),
  fivelev: field.text('审批人上级'),
  uf_labnotebooksub: { ...uf_labnotebooksub, columns: decisive(uf_labnotebooksub.columns) },
  uf_labnotebooksub2: field.table('实验记录', decisive({ testitem: field.text('测试项目'), result: field.text('测试结果') })),
})
  .outline()
  .workflow('8a8ad09445abdf3b0145acaebdc801fa', '实验记录本', {
    '*': { hide: ['fivelev'], doAfterGetData: showWhen('testitemsel', itemsOfFirstTable, 'uf_labnotebooksub', 'uf_labnotebooksub2') },
    any: {},
    approver: { task: '带出当前审批人', doAfterGetData: currentReviewer('fivepers', 'fivelev', 'higherLevel') },
  })
