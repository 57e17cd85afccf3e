import type { Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'
import { division } from '../shared/customerAccounts.server'
import { briefVisits, contactKindNames, dealer, fullOpinion, visits } from '../shared/dealerAssessments.server'
import { lists } from '../shared/ids'

const candidate = dealer('dealer-baoding', '保定诚达涂装工程有限公司', '刘建军', '13903126658')
const assessed = dealer('dealer-tangshan', '唐山万顺建材商行', '赵春梅', '13831572209')
const again = { main: { custname: assessed.requestid } }

const area = (id: string, objname: string, pid = '') => ({ id, objname, pid, typeid: lists.areas })

export const sample: Sample = {
  main: {
    custname: candidate.requestid,
    createdept: division,
    iftowncust: [yesNoLists.standard.yes, yesNoLists.standard.no],
    province: 'recruit-hebei',
    citytype: 'recruit-baoding',
    city: 'recruit-baoding',
    reason: '客户有自己的施工队伍，申请代理当地业务',
    xymdpgyj: '现有门店两家，均在县城建材街，形象较好，客流稳定。',
    xszclpgyj: '有厢式货车两辆，行驶证齐全，能够配送到周边乡镇。',
    khtdpgyj: '业务员四人，施工人员十二人，多数从业五年以上。',
    fbzgpgyj: fullOpinion,
    sqpgyj: '客户实力和意愿都符合要求，同意发展为经销商。',
    branchpg: fullOpinion,
    regionpg: fullOpinion,
  },
  tables: {
    uf_gcxmzb: [{ gckh: '保定万和置业有限公司', tjdw: '河北省涂料行业协会' }],
    uf_furniture_mlxc_fbzg: visits,
    uf_furniture_mlxc_sqjl: visits,
  },
  refused: {
    '8a8ad0944d50e11f014d5b7742340811': again,
    '8a8ad0f85f6bfa39015f702cecdf11d0': again,
    '8a8acee2791e57ff0179208825713bd0': { tables: { uf_furniture_mlxc_fbzg: briefVisits } },
  },
  choices: {
    custname: { [candidate.requestid]: candidate.customername, [assessed.requestid]: assessed.customername },
    pcck: contactKindNames,
  },
  words: { '评估第.项': ['符合要求', '基本符合'], 申请类型: ['招商申请'] },
  others: {
    uf_customerinfo: [candidate, assessed],
    uf_customerassess: [{ id: 'assessment-tangshan', requestid: 'assessing-tangshan', custname: assessed.requestid, createdept: division }],
    requestbase: [{ id: 'assessing-tangshan', requestname: '经销商评估', isfinished: 0, isdelete: 0 }],
    selectitem: [
      area('recruit-hebei', '河北省'),
      area('recruit-baoding', '保定市', 'recruit-hebei'),
      area('recruit-tangshan', '唐山市', 'recruit-hebei'),
    ],
  },
}
