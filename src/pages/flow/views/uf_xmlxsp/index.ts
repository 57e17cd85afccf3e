import { assumed, defineForm, field, isYes, type PageOf, showWhen } from '@/flow'

const initiation = defineForm('uf_xmlxsp', {
  xmlxxs: field.select('项目立项形式'),
  ywxmyssp: field.select('有无项目预算审批'),
  glysxmlc: field.record('关联预算项目流程'),
  sfkbmft: field.yesNo('是否跨部门分摊', 'staff'),
  uf_spxmtr: field.table('项目投入', {
    ...assumed({ trlb: field.text('投入类别'), trje: field.money('投入金额') }),
    gsbm: field.department('归属部门'),
    gsyj: field.text('归属依据'),
    xmnr: field.text('项目内容'),
  }),
}).outline({ xmmc: field.text('项目名称'), xmys: field.money('项目预算') })

/** The kind of project that is not asked for an approved budget. */
const withoutBudget = '8a8acee272b57a330172bb25ea6c06ee'

function askForBudget({ formData, show, require, clear }: PageOf<typeof initiation>) {
  const asked = formData.xmlxxs !== withoutBudget
  show(['ywxmyssp', 'glysxmlc'], asked)
  require('ywxmyssp', asked)
  if (!asked) clear(['ywxmyssp', 'glysxmlc'])
}

const showShares = showWhen('sfkbmft', isYes, ['uf_spxmtr.gsbm', 'uf_spxmtr.gsyj', 'uf_spxmtr.xmnr'])

/** Starts a project. */
export default initiation.workflow('8a8acee272b57a330172b841d6125d42', '项目立项审批', {
  any: { doAfterGetData: showShares },
  'project-costs': {
    task: '填写有无项目预算审批',
    edit: ['ywxmyssp'],
    doAfterGetData: [showShares, askForBudget],
  },
})
