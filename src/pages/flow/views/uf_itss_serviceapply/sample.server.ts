import { inDays, optionsUnder, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { yesNoLists } from '../../../../flow/definition/fields'
import { catalogueOptions, sampleEntry } from '../shared/serviceCatalogue.server'
import { developmentType, dissatisfied, level, serviceDetails, serviceType, status } from './options'

const { yes, no } = yesNoLists.standard
const { development, numbered, numberedAndApproved, approved } = serviceType
const highestLevel = 'itss-centre-approval'

const typeOfService = (id: string, objname: string, objdesc: string) => ({
  id,
  objname,
  objdesc,
  typeid: 'uf_itss_serviceapply.servicetype',
})
const deployed = (servicearea: string, servicebelong: string, servicemodule: string, person: number) => ({
  servicearea,
  servicebelong,
  servicemodule,
  dealman: personId(person),
  developman: personId(person + 10),
})

const unassigned = { dealman: '', acceptman: '', approvallevel: '', accepttime: '', servicestatu: '' }
const resolved = { main: { servicestatu: status.resolved, resolvetime: `${inDays(0)} 09:30:00` } }
const rights = {
  title: '开通销售订单审核权限',
  description: '接手华东大区内勤工作，需要在SAP中审核销售订单。',
  servicetype: numberedAndApproved,
  servicetypedetail: 'itss-grant',
  approvallevel: level.afterApproval,
  developtype: '',
  developtypedel: '',
}

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    title: '销售报表增加色号维度',
    description: '请在SAP销售日报中增加按色号汇总的销量，便于安排调色生产。',
    ...sampleEntry,
    servicetype: development,
    servicetypedetail: 'itss-new',
    dealman: personId(40),
    acceptman: personId(40),
    accepttime: `${inDays(-1)} 10:15:00`,
    resolvetime: '',
    problemeva: '只涉及报表取数，不影响现有单据。',
    suppliercode: '100326',
    iswb: no,
    zddevelop: '',
    isyth: no,
    ythfile: '',
    iscode: yes,
    iscoreprocess: yes,
    iscompany: yes,
    reason: '',
    remark: '希望在月底结账前完成。',
  },
  layouts: {
    '8a8acee26ea17936016ea1acf49007d5': { main: unassigned },
    '8a8acee279a1506f0179a16440c600f6': { main: { ...rights, ...unassigned, ismodule: yes, priority: '', problemeva: '' } },
    '8a8acee279a1506f0179a16742de012f': { main: { approvallevel: level.afterAcceptance, accepttime: '' } },
    '8a8ad0455d454ca8015dd0210c75703f': { main: rights },
    '8a8ad0455d454ca8015dd021846870e6': { main: { ...rights, isapproval: '' } },
    '8a8ad0455d454ca8015dd0235fb27385': { main: { ywcsfile: '', arrivetestdate: '' } },
    '8a8acee279ad573a0179adac79bf09d7': { main: { filepublic: '', iscoreprocess: '', iscompany: '' } },
    '8a8ad0455d454ca8015dd059b81e3b07': resolved,
    '8a8ad0205d465102015d598d493b3076': resolved,
  },
  choices: {
    approvallevel: { [highestLevel]: '中心审批', [level.afterApproval]: '部门审批', [level.afterAcceptance]: '无需审批' },
    servicestatu: { [status.accepted]: '已受理', [status.approving]: '审批中', [status.working]: '处理中', [status.resolved]: '已解决' },
    developtype: { [developmentType.first]: '程序开发', [developmentType.second]: '系统配置' },
    developtypedel: { 'itss-report': '报表', 'itss-interface': '接口', 'itss-enhancement': '功能增强' },
    developtypedel2: { 'itss-workflow': '流程配置', 'itss-parameter': '参数配置' },
    priority: { 'itss-normal': '中', 'itss-high': '高', 'itss-low': '低' },
    xqnyd: { 'itss-medium': '一般', 'itss-easy': '简单', 'itss-hard': '复杂' },
    ywlb: { 'itss-marketing': '营销', 'itss-supply': '供应链', 'itss-finance': '财务' },
    satisfydegree: { 'itss-satisfied': '满意', [dissatisfied[0]]: '一般', [dissatisfied[1]]: '不满意', [dissatisfied[2]]: '非常不满意' },
    coreprocess: { 'process-order': '销售订单管理流程', 'process-tinting': '调色生产流程', 'process-samples': '样板寄送流程' },
  },
  others: {
    selectitem: [
      ...catalogueOptions,
      typeOfService(development, '开发需求', highestLevel),
      typeOfService(numbered, '流程调整', level.afterAcceptance),
      typeOfService(numberedAndApproved, '权限申请', level.afterApproval),
      typeOfService(approved, '数据修改', level.afterApproval),
      ...optionsUnder(serviceDetails, development, { 'itss-new': '新增功能', 'itss-improve': '功能优化' }),
      ...optionsUnder(serviceDetails, numbered, { 'itss-node': '节点调整' }),
      ...optionsUnder(serviceDetails, numberedAndApproved, { 'itss-grant': '新增权限', 'itss-revoke': '收回权限' }),
      ...optionsUnder(serviceDetails, approved, { 'itss-master': '主数据修改' }),
    ],
    uf_operationdeploy: [
      deployed('itss-systems', 'itss-sap', 'itss-sales', 40),
      deployed('itss-systems', 'itss-sap', 'itss-materials', 41),
      deployed('itss-systems', 'itss-warehouse', 'itss-scanning', 42),
      deployed('itss-infrastructure', 'itss-network', 'itss-remote', 43),
    ],
    uf_coreprocesses: [
      { requestid: 'process-order', iscompany: yes, iscore: yes },
      { requestid: 'process-tinting', iscompany: no, iscore: yes },
      { requestid: 'process-samples', iscompany: no, iscore: no },
    ],
  },
}
