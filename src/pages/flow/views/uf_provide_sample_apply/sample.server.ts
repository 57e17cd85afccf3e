import type { Sample } from '@gateway/sample'
import { sampleTree, serviceTypes } from './fields'

const { onSite, complaint } = serviceTypes
const option = (id: string, objname: string, pid = '') => ({ typeid: sampleTree, id, objname, pid })
const aboutComplaint = { servicetype: complaint, servicedetail: complaint, reason: '外墙涂料施工后局部发花，请派人到场处理。' }

export const sample: Sample = {
  main: {
    title: '滨江花园二期样板及技术支持',
    reason: '项目下月开工，甲方要求先看样板并安排施工交底。',
    servicetype: onSite[0],
    servicedetail: onSite[0],
    tsbb: '已向客服中心报备',
    yblx: 'insulated-board',
    smlx: 'stone-finish',
    smid: 'stone-203',
    bwcjg: 'rock-wool',
    ybgg: 'board-600',
    bwcrz: 'density-140',
    supportobject: '总包施工队',
    supportpersonnum: 12,
    fkjg: '现场查看为基层含水率偏高所致。',
    ksclyj: '补发面漆六桶，指导施工队重涂。',
  },
  layouts: {
    '8a8ad09449b123170149bcde622d4beb': { main: aboutComplaint },
    '8a8ad0b965dd0ba50165dd8e186e0de7': { main: { ...aboutComplaint, fkjg: '', ksclyj: '' } },
    '8a8ad0b965dd0ba50165dd8fa40a0e1d': { main: { ywzyx: 46, fujsx: 23, gtnl: 24 } },
  },
  refused: { '8a8ad0b965dd0ba50165dd8fa40a0e1d': { main: { ywzyx: 90 } } },
  choices: {
    servicetype: { [onSite[0]]: '工程技术服务', [onSite[1]]: '施工培训', [complaint]: '客诉处理', boards: '样板制作' },
  },
  words: { '^(工前会议|技术服务|技术交底|施工培训)$': ['需要', '不需要'] },
  others: {
    selectitem: [
      option('insulated-board', '保温装饰一体板'),
      option('coated-board', '涂料样板'),
      option('stone-finish', '仿石饰面', 'insulated-board'),
      option('stone-203', 'FS-203', 'insulated-board'),
      option('rock-wool', '岩棉', 'insulated-board'),
      option('board-600', '600×400', 'insulated-board'),
      option('density-140', '140kg/m³', 'insulated-board'),
      option('flat-finish', '平涂饰面', 'coated-board'),
      option('board-300', '300×200', 'coated-board'),
    ],
  },
}
