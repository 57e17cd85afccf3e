import { rows, thisRequest } from '@gateway/lookup'
import { logTypes } from '@gateway/workflow'

const signer = '402881e70be6d209010be75668750014'
const signOffNode = '8a8acee275b4eef60175b63541295d4a'

/** What the signer wrote when he passed this request on, the newest first. */
export const signOffs = () => rows('l.remark', 'l.operatedate')`
  from requestlog l join requeststep s on s.id = l.stepid
  where l.requestid = ${thisRequest} and l.logtype = ${logTypes.submit} and l.operator = ${signer} and s.nodeid = ${signOffNode}
  order by l.operatedate desc`

/** The chosen findings of the register, as rows of the request's table. */
export const findings = (chosen: string) =>
  rows(
    'fxwtbh as wtbh',
    'sjfxbt as title',
    'sjjyms',
    'sjjylx',
    'getcheckboxvalue(sjjylx) as sjjylx_name',
    'zgbm as zgzrbm',
    "getbrowservalue('8a8acee275b4eef60175b611c8d14d74', zgbm) as zgzrbm_name",
    'wtlx',
    'getcheckboxvalue(wtlx) as wtlx_name',
  )`from v_sj_fxwtk where fxrequestid <> '' and instr(',' || ${chosen} || ',', ',' || fxrequestid || ',') > 0`
