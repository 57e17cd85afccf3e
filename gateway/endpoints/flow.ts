import { asMarkup } from '../../src/utils/markup'
import { type Endpoints, Refusal } from '../call'
import { type Database } from '../database'
import { readFiled } from '../filed'
import { checkReader, deleteRequest, forward, logTypes, nodeOf, sendBack, stepBefore, submit, waitingStep } from '../workflow'

const commonOpinions = ['同意', '不同意', '已阅', '请尽快办理', '请补充资料后再提交', '情况属实', '按制度执行', '请相关部门配合']
const actions: Record<string, string> = { [logTypes.submit]: '提交', [logTypes.back]: '退回', [logTypes.forward]: '转发' }

/** Where nothing is to be entered or checked, the list itself may submit. */
const maySubmitUnopened = (db: Database, requestid: string, nodeid: string, person: string) =>
  waitingStep(db, requestid, person)?.nodeid === nodeid && nodeOf(db, nodeid)!.quick === 1

const getFlowFormlayoutInfo: Endpoints[string] = ({ isdo, requestid, nodeid }, { db, user }) => {
  checkReader(db, requestid, user.id)
  if (isdo === '0' && waitingStep(db, requestid, user.id)?.nodeid !== nodeid) throw new Refusal('该流程已不在您的待办中，请刷新列表', 200)
  const { site, workflowid, maintable } = db.get('select * from requestbase where id = ?', requestid)!
  // A reader sees the layout of a node at which the request has been.
  const formlayoutid =
    db.get('select 1 from requeststep where requestid = ? and nodeid = ?', requestid, nodeid) && nodeOf(db, nodeid)!.layoutid
  if (site === 'portal') return { gototype: '2', formpath: `task.w?workflowid=${workflowid}`, requestid, formlayoutid: '' }
  if (!formlayoutid) return { gototype: '-1', formpath: '', requestid, formlayoutid: '' }
  return { gototype: '1', formpath: `/pages/flow/views/${maintable}/w_${workflowid}`, requestid, formlayoutid }
}

const getFlowApproveRecords: Endpoints[string] = ({ requestid }, { db, user }) => {
  checkReader(db, requestid, user.id)
  const records = db.all(
    `select n.objname as fnodename, h.id as foperateid, h.objname as foperatename, h.headerurl as headimg, '0' as isView,
       l.logtype, substr(l.operatedate || ' ' || l.operatetime, 1, 16) as foperatedatetime, l.remark
     from requestlog l join requeststep s on s.id = l.stepid join nodeinfo n on n.id = s.nodeid join humres h on h.id = l.operator
     where l.requestid = ? order by l.operatedate, l.operatetime, l.rowid`,
    requestid,
  )
  const step = waitingStep(db, requestid, user.id)
  const { creater } = db.get('select creater from requestbase where id = ?', requestid)!
  const flag = (shown: unknown) => (shown ? '1' : '0')
  return {
    records: records.map(({ logtype, remark, ...row }) => ({ ...row, logtypename: actions[logtype] ?? '', fremark: asMarkup(remark) })),
    collected: !!db.get('select 1 from requestcollection where requestid = ? and person = ?', requestid, user.id),
    showSubmitBtnFlag: flag(step),
    showBackBtnFlag: flag(step && stepBefore(db, step)),
    showDeleteBtnFlag: flag(step && creater === user.id),
    showCollectBtnFlag: '1',
    showForwardBtnFlag: '1',
  }
}

export const flow: Endpoints = {
  slideSubmitCheck: ({ list }, { db, user }) => ({
    list: list.map(({ nodeid, requestid }: any) => ({ allowflag: maySubmitUnopened(db, requestid, nodeid, user.id) ? '1' : '0' })),
  }),
  getFlowFormlayoutInfo,
  submitWorkflow: ({ requestid, currentNode, opinion }, { db, user }) => submit(db, user, requestid, currentNode, String(opinion ?? '')),
  submitWorkflowBatch: ({ submitWorkflowList }, { db, user }) =>
    db.together(() => {
      for (const { requestid, currentNode, opinion } of submitWorkflowList) {
        if (waitingStep(db, requestid, user.id)?.nodeid === currentNode && !maySubmitUnopened(db, requestid, currentNode, user.id))
          throw new Refusal('所选流程中有需要打开办理的流程，请取消勾选后再提交')
        submit(db, user, requestid, currentNode, String(opinion ?? ''))
      }
    }),
  backFlow: ({ requestid, opinion }, { db, user }) => sendBack(db, user, requestid, String(opinion ?? '')),
  deleteFlow: ({ requestid }, { db, user }) => deleteRequest(db, user, requestid),
  forwardWorkflow(body, call) {
    const { id, content } = readFiled(body, call)
    forward(call.db, call.user, content.requestid, String(content.humresids).split(','), String(content.remark ?? ''), id)
  },
  collectFlow: ({ requestid, operatetype }, { db, user }) => {
    checkReader(db, requestid, user.id)
    if (operatetype === 'D') db.run('delete from requestcollection where person = ? and requestid = ?', user.id, requestid)
    else db.insert('requestcollection', [{ person: user.id, requestid }], 'or ignore')
  },
  getFlowApproveRecords,
  getApproveLogByRequestIdAndNodeId: ({ requestid, nodeid }, { db, user }) => {
    checkReader(db, requestid, user.id)
    const last = db.get(
      `select l.remark from requestlog l join requeststep s on s.id = l.stepid
       where l.requestid = ? and s.nodeid = ? and l.logtype = ? order by l.rowid desc`,
      requestid,
      nodeid,
      logTypes.submit,
    )
    return last?.remark ?? ''
  },
  personalsignatureInfo: () => commonOpinions.map((objvalue, n) => ({ id: String(n + 1), objvalue })),
}
