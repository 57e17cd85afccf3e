import { today } from '../../src/utils/dates'
import { type Endpoint, type Endpoints, Refusal } from '../call'
import { flowLookups } from '../endpoints/flowLookups'
import { attendance } from './attendance'
import { takes } from './filing'
import { travel } from './travel'

const replacesPunch =
  (as?: 'draft'): Endpoint =>
  (content, call) => {
    const times = [content.qdsj, content.qtsj].filter(Boolean)
    if (!times.length || times.some(time => !/^\d\d:\d\d$/.test(time))) throw new Refusal('补卡时间不正确')
    if (content.bkrq > today()) throw new Refusal('不能为今天以后的日期补卡')
    return takes('punch', as)(content, call)
  }

const listReimbursement: Endpoint = ({ current = 1, size = 20, keyword = '' }, { db, user }) =>
  db.all(
    `select r.id as requestid, r.requestname, r.requestname as flowname, r.workflowid, w.objname as workflowname, r.currentnodeid as currentnode,
       iif(r.isfinished, '已付款', n.objname) as nodename, f.content ->> 'flowno' as flowno, f.content ->> 'paymoney' as paymoney,
       h.headerurl as userimage
     from filedrequest f join requestbase r on r.id = f.requestid join nodeinfo n on n.id = r.currentnodeid
       join workflowinfo w on w.id = r.workflowid join humres h on h.id = f.person
     where f.kind = 'claim' and f.person = ? and r.isdelete = 0 and instr(flowname || flowno, ?)
     order by r.createdate desc, r.id limit ? offset ?`,
    user.id,
    String(keyword),
    Number(size),
    (current - 1) * size,
  )

/** What the staff do for themselves: attendance, requests, travel and finance. */
export const selfService: Endpoints = {
  ...attendance,
  ...travel,
  getSelectItemByTypeid({ types }, call) {
    const lists = flowLookups.getBusinessSelectCodeInfo!({ typeids: String(types).split(',') }, call) as object
    return Object.entries(lists).map(([typeid, selectItem]) => ({ typeid, selectItem }))
  },
  saveFlowAttend: replacesPunch('draft'),
  submitFlowAttend: replacesPunch(),
  saveFlowOvertime: takes('overtime', 'draft'),
  submitFlowOvertime: takes('overtime'),
  saveFlowLeave: takes('leave', 'draft'),
  submitFlowLeave: takes('leave'),
  appointRegister: takes('visit'),
  goOutApply: takes('goOut'),
  itemSlip: takes('goods'),
  spotChecksSubmit: takes('inspection'),
  businessUnderTaking: takes('referral'),
  submitFlowAirchange: takes('ticket'),
  submitFlowTxr: takes('room'),
  getObjidnameByFacAndMod: ({ factory, modleid }, { db }) =>
    db.get(
      'select h.id as userid, h.objname from checkpoint p join humres h on h.id = p.keeper where p.factory = ? and p.module = ?',
      String(factory),
      String(modleid),
    ),
  getInvoiceTitles(_, { db }) {
    const [mine, ...others] = db.all('select * from invoicetitle order by rowid')
    return { mine, others }
  },
  listReimbursement,
}
