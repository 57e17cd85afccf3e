import { defineForm, field, type PageOf, showWhen } from '@/flow'

const signedElectronically = '8a8acee26cf53f57016cfb1d38f4463f'
/** Their orders need no signature; an auditor sees to them. */
const exemptFactories = ['8a8ad0de69dcbbe80169e5d303cd36cd', '8a8acee271f897f80171f8b9f89709bb']

const pickUp = defineForm('uf_huowuziti', {
  biaoti: field.text('标题'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  reqdate: field.date('申请时间'),
  thrxm: field.text('提货人姓名'),
  sfzhao: field.text('身份证号'),
  lxrdh: field.text('联系人电话'),
  ssgongc: field.select('所属工厂'),
  auditor: field.person('审核人'),
  ifeseal: field.select('是否电子签章'),
  signstatus: field.select('签约状态'),
  state: field.text('签约进度', { saved: false }),
  startdate: field.date('开始日期'),
  enddate: field.date('结束日期'),
  addition: field.files('相关附件'),
  neirong: field.richText('内容及说明'),
})
type Page = PageOf<typeof pickUp>

const progress = ['state', 'startdate', 'enddate'] as const

function showProgress({ formData, show }: Page) {
  show(progress, !formData.signstatus)
  if (!formData.signstatus) formData.state = '未完成'
}

const needSignature =
  (exempt: string[] = []) =>
  ({ formData: { ssgongc, ifeseal, signstatus }, refuseIf }: Page) =>
    refuseIf(!exempt.includes(ssgongc) && ifeseal === signedElectronically && !signstatus, '请跟进电子签章签约后再提交，谢谢')

const withSigning = { hide: [...progress, 'auditor'] } as const
const plain = { hide: [...withSigning.hide, 'ssgongc', 'ifeseal', 'signstatus'] } as const

/** Lets a customer collect the goods of an order himself. */
export default pickUp.workflow('8a8ad0de6aaa361f016ab45c62334ea0', '订单申请自提审批', {
  '8a8ad0de6aaa361f016ab459485e4cc3': plain,
  '8a8ad0de6aaa361f016ab50d9e561871': { ...plain, edit: ['addition'] },
  '8a8ace5883f3db800183f45078ac044e': { ...withSigning, submitBefore: needSignature() },
  '8a8ace5883f3db800183f55520760ec8': {
    doAfterGetData: [showProgress, showWhen('ssgongc', exemptFactories, 'auditor')],
    submitBefore: needSignature(exemptFactories),
  },
  '8a8ace5883f3db800183f45319b10465': withSigning,
  '8a8ace58847fa82601848127fb640fbf': withSigning,
})
