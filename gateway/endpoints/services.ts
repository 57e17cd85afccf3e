import { type Call, type Endpoints, Refusal } from '../call'
import { waitingStep } from '../workflow'

/** Lets the transfers of a formula that are still under way arrive in SAP. Says nothing unless one has failed. */
function updateEditionTxt([requestid = '']: string[], { db }: Call) {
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

/** The back end's methods that forms run, as `service.method`. The last value of each is the request. */
const methods = new Map<string, (values: string[], call: Call) => unknown>([['SAPTestFormulaService.updateEditionTxt', updateEditionTxt]])

export const services: Endpoints = {
  InvokingOaInterface({ arg2: service, arg3: name, arg4: count, arg5: joined }, call) {
    const method = methods.get(`${service}.${name}`)
    if (!method) throw new Refusal(`没有名为 ${service}.${name} 的服务`)
    const values = String(joined).split(';;')
    if (String(values.length) !== count) throw new Refusal('服务参数不正确')
    if (!waitingStep(call.db, values.at(-1)!, call.user.id)) throw new Refusal('该流程已不在您的待办中，不能修改')
    return call.db.together(() => method(values, call))
  },
}
