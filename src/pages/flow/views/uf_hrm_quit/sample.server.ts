import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { officeStaff } from '../shared/staffing'
import { openStates } from '../shared/staffing.server'

const leaver = (n: number) => ({ reqman: personId(n), reqmanno: String(10_000 + n) })
const [seller, withProjects, demo] = [leaver(33), leaver(34), leaver(2)]
const referred = '8a8acee26bfdf7f1016bfeb7292a01af'
const sameDay = { main: { ckleavedate: inDays(20) } }

export const sample: Sample = {
  forLookups: ['uf_talentinfo.idcard'],
  lookupsOnlyFill: true,
  main: {
    ...seller,
    reason: '因家庭原因回原籍发展',
    lastdate: inDays(20),
    ckleavedate: inDays(21),
    ntjr: '',
    tjfs: '',
    wjjkhs: 0,
    projectname: 0,
    wjjzc: 1,
    hqmxzc: 0,
    higherlevel2: '',
    zcOption: '笔记本电脑和测色仪请于最后工作日交还行政部',
  },
  layouts: {
    '8a8ad09440626af601406aecd2d41678': { main: demo },
    '8a8acee280df64860180e05b5d2a0f1f': { main: { ygxz: officeStaff } },
  },
  refused: {
    '8a8ad0f856de34d90156e9b1049a6985': { main: withProjects },
    '8a8ad09440626af601406afff8611711': sameDay,
    '8a8ace58842da75a018430cb06cb007e': { main: { ...sameDay.main, ...withProjects } },
  },
  choices: {
    ygxz: { 'sales-staff': '销售人员', [officeStaff]: '后勤人员' },
    tjfs: { [referred]: '内部推荐' },
  },
  others: {
    v_project: openStates.slice(1).map(state => ({ areamanage: withProjects.reqman, state })),
    uf_assetcard: [{ userman: seller.reqman }, { userman: seller.reqman }],
    uf_tjrjtfs: [{ gh: seller.reqmanno, tjfs: referred, ntjr: '林浩' }],
    humres: [{ id: withProjects.reqman, exttextfield17: '310101199203150034' }],
    uf_talentinfo: [{ idcard: '310101199203150034', rechannel: referred, referee: personId(12), reqdate: inDays(-900) }],
  },
}
