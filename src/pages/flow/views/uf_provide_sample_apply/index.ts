import { anyOf, atMost, cascade, showBy, showWhen } from '@/flow'
import { type Node, type Page, request, serviceTypes } from './fields'

const serviceItems = ['gqhuiyi', 'jsfuwu', 'jsjiaodi', 'sgpeixun'] as const
const sampleChoices = ['smlx', 'smid', 'bwcjg', 'ybgg'] as const
const supportItems = ['supportobject', 'supportpersonnum'] as const
const complaintItems = ['guestproduct', 'factory', 'fkjg', 'ksclyj'] as const
const scores = ['ywzyx', 'fujsx', 'gtnl'] as const

const complaintHeading = '客诉情况描述'

/** Only the text beside the option is replaced, which is never saved. Older requests hold the heading in the option's place. */
function describeService({ formData, show }: Page) {
  const isComplaint = [serviceTypes.complaint, complaintHeading].includes(formData.servicedetail)
  formData.servicedetail_name = isComplaint ? complaintHeading : '技术指导/培训支持需求介绍'
  show(complaintItems, isComplaint)
  show(supportItems, !isComplaint)
}

/** A node that chooses the sample: each choice offers what lies under its type. */
const watchYblx = (choices: readonly ((typeof sampleChoices)[number] | 'bwcrz')[]): Node => ({
  show: ['servicetype', 'yblx', ...choices],
  edit: ['yblx', ...choices],
  watchers: { yblx: cascade('yblx', choices) },
})
const samples: Node = { show: ['servicetype', 'yblx', ...sampleChoices, 'bwcrz'] }
const service: Node = {
  show: ['servicetype', ...serviceItems, 'tsbb'],
  doAfterGetData: showBy('servicetype', { [anyOf(...serviceTypes.onSite)]: serviceItems, [serviceTypes.complaint]: 'tsbb' }),
}
const described: Node = { show: ['servicetype', 'servicedetail', ...supportItems, ...complaintItems], doAfterGetData: describeService }

/** Asks for sample boards or for technical service, and scores the service afterwards. */
export default request
  .workflow('8a8ad09446b42ecb0146b7593a2a4666', '样板及技术服务申请')
  .workflow('8a8ad0205af03e28015b0db50d180dcc', '样板及技术服务申请')
  .layouts({
    '8a8ad09449b123170149bceeb5224ca8': service,
    '8a8ad0205d772ea4015d78f559d22730': {
      show: ['servicetype', ...serviceItems],
      doAfterGetData: showWhen('servicetype', serviceTypes.onSite, serviceItems),
    },
    '8a8ad09449b123170149bcde622d4beb': service,
    '8a8ad09449b123170149bcf1f8754cc7': service,
    '8a8ad09449b123170149bcf549c34db4': service,
    '8a8ad0954e3db651014e53288e556f50': service,
    '8a8ad0955d9b60f5015db539c26b2c53': service,

    '8a8ad0b965dd0ba50165dd8cec020dc8': described,
    '8a8ad0b965dd0ba50165dd8e186e0de7': { ...described, edit: ['fkjg!', 'ksclyj!'] },
    '8a8ad0b965dd0ba50165dd8a23480d76': described,
    '8a8ad0b965dd0ba50165dd8b3cc10d96': described,
    '8a8ad0b965dd0ba50165dd8fa40a0e1d': {
      show: [...described.show!, ...scores],
      edit: scores,
      doAfterGetData: describeService,
      submitBefore: [
        atMost('ywzyx', 50, '业务专业性满分不能超过50!'),
        atMost('fujsx', 25, '服务及时性满分不能超过25!'),
        atMost('gtnl', 25, '沟通能力满分不能超过25!'),
      ],
    },

    '8a8acee273e0a7a00173e2154bd266e1': watchYblx(sampleChoices),
    '8a8ad0205af03e28015b0dc83cdf1828': watchYblx([...sampleChoices, 'bwcrz']),
    '8a8acee273e0a7a00173e207bf3261b0': samples,
    '8a8acee273e0a7a00173e20af10a62a3': samples,
    '8a8acee273e0a7a00173e21167946489': samples,
    '8a8ad0205af03e28015b0dc5227716b1': samples,
  })
