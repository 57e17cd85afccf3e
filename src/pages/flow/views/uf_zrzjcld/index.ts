import { currentReviewer, defineForm, field, holds, otherThan, type PageOf, showWhen } from '@/flow'

const consultation = '8a8acee276af2aeb0176b1876fb46ccf'
const withoutReport = '8a8acee27d08f6d7017d0c710730436c'
/** People of these states are chosen from the staff; the others are named in words. */
const onStaff = ['8a8acee275d033a00175d3d559d9744c', '8a8acee275d033a00175d3d559d9744d']

const sheet = defineForm('uf_zrzjcld', {
  lclx: field.select('流程类型'),
  cldfkbh: field.text('处理单反馈编号'),
  sfysjbg: field.select('是否有审计报告'),
  sjxmbh: field.text('审计项目编号'),
  xmmc: field.text('项目名称'),
  yjjssj: field.date('意见结束时间'),
  dqshr: field.person('当前审核人'),
  uf_zrzjcld_mx: field.table('责任人明细', {
    xmnew: field.person('姓名'),
    xmtxt: field.text('姓名'),
    ryzt: field.select('人员状态'),
    honjno: field.text('工号'),
    sszx: field.centre('所属中心'),
    dept: field.department('所在部门'),
    sszxnew: field.centre('所属中心'),
    szbmx: field.department('所在部门'),
  }),
}).outline({ neirong: field.longText('事实及处理意见') })

function showPeople({ rows, show }: PageOf<typeof sheet>) {
  for (const row of rows('uf_zrzjcld_mx')) {
    const chosen = holds(row.ryzt, onStaff)
    show(['honjno', 'sszx', 'dept'], chosen, row)
    show(['sszxnew', 'szbmx'], !chosen, row)
    if (!chosen) row.xmnew_name = row.xmtxt
  }
}

/** Holds people to account for what an audit has found. */
export default sheet.workflow('8a8acee275d033a00175d39d3dc36c24', '责任追究处理单', {
  '*': {
    hide: ['uf_zrzjcld_mx.xmtxt'],
    doAfterGetData: [
      showWhen('lclx', consultation, 'yjjssj', 'uf_zrzjcld_mx'),
      showWhen('lclx', otherThan(withoutReport), 'sfysjbg'),
      showWhen('cldfkbh', Boolean, ['cldfkbh', 'lclx']),
      showWhen('sjxmbh', Boolean, ['sjxmbh', 'xmmc']),
      showPeople,
    ],
  },
  '8a8acee27631859001763b1697597969': {},
  '8a8acee27631859001763b53ef3404c6': { doAfterGetData: currentReviewer('dqshr') },
  '8a8acee275d033a00175d3b2a9656eb6': { doAfterGetData: currentReviewer('dqshr') },
  '8a8acee27d08f6d7017d0ca079104b08': {},
})
