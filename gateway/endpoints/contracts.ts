import { now } from '../../src/utils/dates'
import { asMarkup } from '../../src/utils/markup'
import { type Call, type Endpoint, type Endpoints, Refusal } from '../call'
import { pageOf } from '../paging'

const node = '领导审批'

/** A contract is shown to the one who decides it. */
function contractOf(htcano: unknown, { db, user }: Call) {
  const contract = db.get('select * from leadercontract where id = ? and approver = ?', String(htcano), user.id)
  if (!contract) throw new Refusal('未找到该合同')
  return contract
}

const listLeaderContractTodo: Endpoint = (page, { db, user }) =>
  db.all(
    `select c.id as requestid, c.name as requestname, h.objname as creator, h.headerurl as userimage, c.isshield, ? as currentnode,
       substr(c.created, 1, 10) as createdate, iif(c.created > date('now', 'localtime', '-4 days'), '1', '') as tag
     from leadercontract c join humres h on h.id = c.creator
     where c.approver = ? and c.decision = '' order by c.created desc limit ? offset ?`,
    node,
    user.id,
    ...pageOf(page),
  )

const getContractDetailById: Endpoint = ({ htcano }, call) =>
  call.db.get(
    `select c.name as constractName, c.number as constractNo, c.party as otherSidePerson, p.objname as doman, p.orgidDesc as domanDept,
       c.content as constractContent, c.amount as constractMoney, c.application as relatioanApplyTitile,
       a.objname as attach, '/files/' || a.id as attachDownloadUrl
     from leadercontract c join v_person p on p.id = c.creator left join attach a on a.id = c.attach where c.id = ?`,
    contractOf(htcano, call).id,
  )

const getContractApproveRecordsById: Endpoint = ({ htcano }, call) =>
  call.db
    .all(
      `select l.node as fnodename, h.id as foperateid, h.objname as foperatename, h.headerurl as headimg, '0' as isView,
         l.action as logtypename, substr(l.created, 1, 16) as foperatedate, l.remark as fremark
       from leadercontractlog l join humres h on h.id = l.person where l.contract = ? order by l.rowid`,
      contractOf(htcano, call).id,
    )
    .map(record => ({ ...record, fremark: asMarkup(record.fremark) }))

const saveLeaderApprove: Endpoint = ({ htcano, remark = '', type }, call) => {
  const { db, user } = call
  const { id, decision } = contractOf(htcano, call)
  if (!['提交', '退回'].includes(type)) throw new Refusal('审批类型不正确')
  // The same decision again, after a lost answer, counts once.
  if (decision === type) return
  if (decision) throw new Refusal(`该合同已${decision}，请刷新列表`)
  db.together(() => {
    db.run('update leadercontract set decision = ? where id = ?', type, id)
    db.insert('leadercontractlog', [{ contract: id, node, person: user.id, action: type, created: now(), remark: String(remark) }])
  })
}

const ofState = `servicemanager = ? and instr(customername, ?)
  and ? = case when isfinish = '未完成' then 'signed' when onfile = '未归档' then 'archive' else 'complete' end`

const getElectrSignInfo: Endpoint = ({ signStatus, customername = '', ...page }, { db, user }) => {
  const values = [user.id, String(customername), String(signStatus)]
  return {
    total: db.get(`select count(*) as total from signing where ${ofState}`, ...values)!.total,
    electrsigninfoRespDTO: db.all(`select * from signing where ${ofState} order by rowid limit ? offset ?`, ...values, ...pageOf(page)),
  }
}

/** A signing is shown to its service manager, whoever the call names. */
function signingOf(column: 'requestid' | 'signid', id: unknown, { db, user }: Call) {
  const signing = db.get(`select * from signing where ${column} = ? and servicemanager = ?`, String(id), user.id)
  if (!signing) throw new Refusal('未找到该合同')
  return signing
}

/** Its answer is a message, also when all went well. Like every text message of the stand-in, it goes to the console. */
const resendUnsignedMessages: Endpoint = ({ signid }, call) => {
  const { isfinish, customername } = signingOf('signid', signid, call)
  if (isfinish !== '未完成') throw new Refusal('该合同已签署完成')
  console.log(`签署短信：${customername}`)
  throw new Refusal('短信已重新发送', 200)
}

export const contracts: Endpoints = {
  listLeaderContractTodo,
  getContractDetailById,
  getContractApproveRecordsById,
  saveLeaderApprove,
  getElectrSignInfo,
  getElectrSignInfoByRequestid: ({ requestid }, call) => signingOf('requestid', requestid, call),
  resendUnsignedMessages,
}
