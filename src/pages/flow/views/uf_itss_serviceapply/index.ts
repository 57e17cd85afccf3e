import { stampTime } from '@/flow'
import {
  approvalFields,
  approvalFieldsWide,
  approvalFieldsWithCategory,
  attachments,
  developmentBlock,
  developmentDetails,
  developmentDetailsThreeWay,
  developmentTypeFull,
  developmentTypeShort,
  documents,
  moduleFields,
  planning,
  processNumber,
  satisfaction,
} from './display'
import { type Keys, type Node, type Page, service } from './fields'
import { level, status } from './options'
import {
  coreprocessWatch,
  deriveApprovalLevel,
  getDealman,
  iswbWatch,
  serviceareaWatch,
  servicebelongWatch,
  servicetypeWatch,
} from './watchers'

const entry = ['servicearea', 'servicebelong', 'servicemodule'] as const
const type = ['servicetype', 'servicetypedetail'] as const
const approval = ['lcbh', 'isapproval'] as const
const assessment = ['ismodule', 'priority', 'problemeva'] as const
const typeDetails = ['developtypedel', 'developtypedel2'] as const
const release = ['isyth', 'ythfile', 'iscode', 'filepublic'] as const
const processes = ['coreprocess', 'iscoreprocess', 'iscompany'] as const
const plan = [...approval, 'iswb', 'yjstartdate', 'yjenddate'] as const

/** What every node shows, around the fields of its own. */
const showing = (...own: Keys): Keys => [
  'flowno',
  'description',
  ...entry,
  ...type,
  'approvallevel',
  ...own,
  'servicestatu',
  'acceptman',
  'dealman',
  'accepttime',
  'resolvetime',
]

const setStatus = (id: string) => (page: Page) => page.fill({ servicestatu: id })
/** Requests of this approval level need nobody else's consent. */
const startWorkAt = (approvallevel: string, otherwise: string) => (page: Page) =>
  page.fill({ servicestatu: page.formData.approvallevel === approvallevel ? status.working : otherwise })
const accept: Node['submitBefore'] = [stampTime('accepttime'), startWorkAt(level.afterAcceptance, status.accepted)]

const classification = ['isapproval', 'ywlb', 'developtype', ...typeDetails] as const
const classified: Node = { show: showing(...classification), hide: typeDetails, watch: [approvalFieldsWide, developmentTypeFull] }
/** The approver classifies the request, which decides who handles it and who must approve. */
const classifying: Node = {
  ...classified,
  edit: [...entry, ...type, ...classification],
  watchers: {
    servicearea: [serviceareaWatch, getDealman],
    servicetype: [servicetypeWatch, deriveApprovalLevel],
    servicebelong: [servicebelongWatch, getDealman],
    servicemodule: getDealman,
  },
}

const released: Node = {
  show: showing(...approval, 'developtype', ...planning, ...release, ...processes),
  watch: [processNumber, approvalFields, developmentDetails(), ...attachments],
}

const wholeBlock = [...planning, ...documents, ...release, ...processes, 'ywlb'] as const
const testBlock = [...planning, ...documents, 'arrivetestdate'] as const

/** A request for a service of the IT department, from its acceptance to the requester's verdict. */
export default service.workflow('8a8ad0205d465102015d598e55a930cf', 'IT服务申请', {
  // Acceptance.
  '8a8acee26ea17936016ea1acf49007d5': { ...classifying, submitBefore: accept },
  '8a8acee26ea17936016ea1ae4ec0080e': classified,
  // Classification and assessment.
  '8a8acee279a1506f0179a16440c600f6': {
    ...classifying,
    show: showing(...assessment, ...classification),
    edit: [...entry, ...type, ...assessment, ...classification],
    watch: [moduleFields(['servicetype']), approvalFieldsWithCategory, developmentTypeFull],
  },
  '8a8acee279a1506f0179a16742de012f': {
    show: showing('isapproval', 'ywlb', 'developtype', 'developtypedel'),
    // Nothing here would bring the approval level into line with another type of service.
    edit: [...entry, 'servicetypedetail', 'isapproval', 'ywlb', 'developtype'],
    watch: [approvalFieldsWide, developmentTypeShort],
    watchers: { servicearea: serviceareaWatch, servicetype: servicetypeWatch, servicebelong: servicebelongWatch },
    submitBefore: accept,
  },
  '8a8ad0de5f489b7a015fb35f442b7c2e': { show: showing(...assessment), edit: assessment, watch: moduleFields() },
  '8a8ad0455d454ca8015dd0210c75703f': { show: showing(), submitBefore: startWorkAt(level.afterApproval, status.approving) },
  '8a8ad0455d454ca8015dd021846870e6': {
    show: showing('isapproval'),
    edit: ['isapproval'],
    watch: approvalFields,
    submitBefore: setStatus(status.working),
  },
  // Planning, and who develops.
  '8a8acee279a346ff0179a37085c70a26': {
    show: showing(...approval, 'developtype', ...typeDetails, ...planning, 'zddevelop'),
    edit: [...plan, 'zddevelop'],
    watch: [processNumber, approvalFields, ...developmentDetailsThreeWay],
    watchers: { iswb: iswbWatch },
    submitBefore: [stampTime(['accepttime', 'arrivezxdate']), setStatus(status.approving)],
  },
  '8a8acee279a771610179a7d37e8c24bf': {
    show: showing(...approval, 'developtype', ...planning),
    edit: plan,
    watch: [processNumber, approvalFields, developmentDetails()],
    submitBefore: [stampTime('arrivezxdate'), setStatus(status.working)],
  },
  '8a8acee279a7e2ef0179a7f388cb01cc': { show: showing(), submitBefore: [stampTime('arriveywzxdate'), setStatus(status.working)] },
  '8a8acee279ac57ad0179acf903792442': {
    show: showing(...approval, 'developtype', ...planning, ...documents),
    edit: [...type, ...plan],
    watch: [processNumber, approvalFields, developmentDetails(documents)],
    watchers: { servicetype: servicetypeWatch },
    submitBefore: [stampTime('resolvetime'), setStatus(status.working)],
  },
  // The test.
  '8a8ad0455d454ca8015dd0235fb27385': {
    show: showing(...approval, 'developtype', 'suppliercode', ...testBlock),
    edit: ['lcbh', 'ywcsfile!'],
    doAfterGetData: developmentBlock(testBlock),
    watch: [processNumber, approvalFields],
    submitBefore: [stampTime(['resolvetime', 'arrivetestdate']), setStatus(status.resolved)],
  },
  // The release.
  '8a8acee279ad573a0179adac79bf09d7': {
    ...released,
    edit: [...type, ...plan, ...release, 'coreprocess'],
    watchers: { coreprocess: coreprocessWatch, servicetype: servicetypeWatch },
    submitBefore: [stampTime('resolvetime'), setStatus(status.resolved)],
  },
  '8a8acee279ad573a0179b1be5de65a84': released,
  '8a8acee279ad573a0179b1bf13c35ab5': released,
  '8a8acee279ad573a0179b1bfeed65ae7': released,
  '8a8acee279ad573a0179b1c0a56e5b53': released,
  '8a8acee279ad573a0179b1c10d7f5ba5': released,
  // The requester's satisfaction.
  '8a8ad0455d454ca8015dd059b81e3b07': {
    show: showing('isapproval', 'satisfydegree', 'reason'),
    edit: ['isapproval', 'satisfydegree', 'reason'],
    watch: [approvalFields, satisfaction],
  },
  '8a8ad0205d465102015d598d493b3076': {
    show: showing('developtype', 'suppliercode', ...wholeBlock),
    doAfterGetData: developmentBlock(wholeBlock),
  },
})
