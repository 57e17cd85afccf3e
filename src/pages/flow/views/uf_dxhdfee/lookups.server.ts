import { rows } from '@gateway/lookup'

export const rebateSubject = (id: string) => rows('deptrebatename as flname_name')`from uf_rebate_subject where id = ${id}`

export const vipType = (code: string) => rows('custtype')`from uf_dxvipcust where custcode = nullif(${code}, '')`
