import { requireWhen } from '@/flow'
import { complaint, keys, type Name, type Node } from './fields'
import { exchanged, ownFault, supplierToBlame } from './ids'
import { nodesByType, violation } from './nodes'
import { byDivision, chbyshengWatch, restrictByRecord, restrictByServer, showChecklist, showType, watchZlchangetype } from './rules'

const { header, tail } = keys
const otherGroups = [...keys.logistics, ...keys.fleeingGoods, ...keys.counterfeit, ...keys.violation, ...keys.service, ...keys.other]
const everyGroup = [...header, ...keys.quality, ...otherGroups, ...tail]

/** A node for complaints of every type. */
const general = (show: Name[], node?: Node): Node => ({ show, watch: showType(show), ...node })
const reading = general([...header, ...keys.quality, ...keys.findings, ...otherGroups, ...tail])
const quality = (...findings: Name[]) => [...header, ...keys.quality, ...findings, ...tail]

const workflow = ['8a8ad094581fd5b401584724f968392f', '客服中心投诉流程'] as const

/** A complaint that reached the service centre, on its way through those who answer complaints of its type. */
export default complaint
  // These ask the server who may see the history, or show it to everybody.
  .workflow(...workflow, {
    '8a8ad094581fd5b401584d65700941d2': general([...header, ...keys.quality, 'cpzllx', ...keys.checklist, ...otherGroups, ...tail], {
      edit: ['chbysheng', 'chbyshi', 'chbyxian'],
      doAfterGetData: [showChecklist, restrictByServer('forward')],
      watchers: { chbysheng: chbyshengWatch },
    }),
    '8a8ad094581fd5b401585260806b6d26': {
      show: quality('thhmoney', 'cpzllx', ...keys.checklist),
      edit: ['zlchangetype', 'thhmoney', 'zlreparation'],
      doAfterGetData: [showChecklist, restrictByServer()],
      watchers: { zlchangetype: watchZlchangetype },
    },
    '8a8ad020582cd89d0158681208b30594': { show: violation },
  })
  .workflow(...workflow, {
    '*': { doAfterGetData: restrictByRecord },

    '8a8ad094581fd5b401584d670c444218': general(everyGroup, { edit: ['complainttype'] }),
    '8a8ad094581fd5b401584d692495426c': general(everyGroup, {
      edit: ['complainttype', 'chbysheng', 'chbyshi', 'chbyxian'],
      watchers: { chbysheng: chbyshengWatch },
    }),

    '8a8ad020582cd89d015852abd786384f': {
      show: quality('sfdc'),
      edit: ['sfdc', 'zlisexchange', 'zlreparation'],
      watch: [...byDivision, requireWhen('zlisexchange', exchanged, 'zlreparation')],
    },
    '8a8ad0de582cd17801586199c85d63a8': {
      show: quality('sfdc'),
      edit: ['sfdc', 'zlisexchange', 'zlchangetype', 'zlreparation'],
      watch: [...byDivision, requireWhen('zlisexchange', exchanged, ['zlchangetype', 'zlreparation'])],
    },
    '8a8ad0de582cd1780158617c2de15aa2': {
      show: quality('sfdc', 'zlquestionreason', 'blame', 'gysbm', 'costs'),
      edit: ['sfdc', 'zlquestionreason', 'zldutydept', 'blame', 'gysbm', 'costs'],
      watch: [
        ...byDivision,
        requireWhen('blame', supplierToBlame, ['gysbm', 'costs']),
        requireWhen('zlquestionreason', ownFault, 'zldutydept'),
      ],
    },
    '8a8ad094581fd5b40158959688d30e00': { show: quality('sfdc'), edit: ['sfdc'], watch: byDivision },

    ...nodesByType.logistics,
    ...nodesByType.counterfeit,
    ...nodesByType.violation,
    ...nodesByType.service,
    ...nodesByType.other,

    '8a8ad094581fd5b401584d663a6e420b': reading,
    '8a8ad094581fd5b401584d67900b4241': reading,
    '8a8ad094581fd5b401584d682045424e': reading,
    '8a8ad094581fd5b401584d68ac39425d': reading,
    '8a8ad0205929faad01593490075e46a9': reading,
    '8a8ad020582cd89d015867dca3787f85': reading,
    '8a8ad020582cd89d01586812a49605b2': reading,
    '8a8ad02058e3833f0158fb1fbf2e2e4c': reading,
    '8a8ad094581fd5b4015865ca8005703c': reading,
    '8a8ad094581fd5b401586607e4a37127': reading,
    '8a8ad094581fd5b40158660a9f1c717d': reading,
    '8a8ad094581fd5b40158660b721b71a8': reading,
    '8a8ad094581fd5b40158660ffd5a71d3': reading,
    '8a8ad094581fd5b401586610653b71fe': reading,
    '8a8ad094581fd5b401586610a4c47229': reading,
    '8a8ad094581fd5b40158661151307254': reading,
    '8a8ad094581fd5b4015866118b99727f': reading,
    '8a8ad094581fd5b401586611c11072aa': reading,
    '8a8ad094581fd5b401586611fa0272d5': reading,
    '8a8ad094581fd5b4015866122c6c7300': reading,
    '8a8ad094581fd5b4015879fb44c27b01': reading,
    '8a8ad094581fd5b4015879fbfa277b1f': reading,
    '8a8ad094581fd5b4015879fc46057b2e': reading,
    '8a8ad094581fd5b40158a5e545201373': reading,
    '8a8ad09458e749ac015914b513400eb8': reading,
    '8a8ad09458e749ac0159159d059b1835': reading,
    '8a8ad09458e749ac0159159dfd591864': reading,
    '8a8ad09560fd2e9b01622250398f19b1': reading,
    '8a8ad09560fd2e9b01622268339026eb': reading,
    '8a8ad0de582cd1780158617c77205ac8': reading,
    '8a8ad0de582cd1780158619af00d65c5': reading,
    '8a8ad0de582cd178015861ccfb5871b9': reading,
    '8a8ad0de582cd178015861cd7e8b71fa': reading,
    '8a8ad0f86460b93101646876798b509f': reading,
  })
