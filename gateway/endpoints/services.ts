import { type Call, type Endpoints, Refusal } from '../call'
import { waitingStep } from '../workflow'

/** Lets the transfers of a formula that are still under way arrive in SAP. Says nothing unless one has failed. */
function updateEditionTxt(requestid: string, _: string[], { db }: Call) {
  const transfers = [
    ['uf_factorybom', 'issuccess', 'version'],
    ['uf_factorybom', 'issuccess1', 'version1'],
    ['uf_sformula', 'issuccess', 'sversion'],
  ]
  const failed = transfers.filter(([table, result, version]) => {
    db.run(`update ${table} set ${result} = 'S', ${version} = '01' where requestid = ? and ${result} = ''`, requestid)
    return db.get(`select 1 from ${table} where requestid = ? and ${result} <> 'S'`, requestid)
  })
  return failed.length ? '存在同步失败的配方' : ''
}

/** 1: the library holds this material; 2: another running request asks for it; 3: only its stock code is known; else 0. */
function checkRepeat(requestid: string, [type = '', stockCode = '', size = '', colour = '']: string[], { db }: Call) {
  const known = db.all(
    `select m.prodstyle, coalesce(c.colorno, '') as colorno
     from uf_bom_info m left join uf_bom_colorinfo c on c.requestid = m.colorid and m.colorid <> '' where m.storeid = ? and m.storeid <> ''`,
    stockCode,
  )
  if (known.some(({ prodstyle, colorno }) => prodstyle === size && colorno === colour)) return 1
  const asked = `select 1 from uf_bom_reply b join requestbase r on r.id = b.requestid
    where r.isfinished = 0 and r.isdelete = 0 and b.bomtype = ? and b.storeid = ? and b.prodstyle = ? and b.colorid = ? and r.id <> ?`
  if (db.get(asked, type, stockCode, size, colour, requestid)) return 2
  return known.length ? 3 : 0
}

/** The back end's methods that forms run, as `service.method`. Each works on one request, which the last value names: the caller's. */
const methods = new Map<string, (requestid: string, others: string[], call: Call) => unknown>([
  ['SAPTestFormulaService.updateEditionTxt', updateEditionTxt],
  ['SAPSyncService.checkRepeat', checkRepeat],
])

export const services: Endpoints = {
  InvokingOaInterface({ arg2: service, arg3: name, arg4: count, arg5: joined }, call) {
    const method = methods.get(`${service}.${name}`)
    if (!method) throw new Refusal(`没有名为 ${service}.${name} 的服务`)
    const values = String(joined).split(';;')
    if (String(values.length) !== count) throw new Refusal('服务参数不正确')
    const requestid = values.pop()!
    if (!waitingStep(call.db, requestid, call.user.id)) throw new Refusal('该流程已不在您的待办中，不能修改')
    return call.db.together(() => method(requestid, values, call))
  },
}
