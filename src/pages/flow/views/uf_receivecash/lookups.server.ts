import { rows, thisRequest, value } from '@gateway/lookup'

export const storedNode = () => value`select currentnode from uf_receivecash where requestid = ${thisRequest}`

export const otherReceipts = (relateflow: string) => rows('requestid')`
  from uf_receivecash where relateflow = ${relateflow} and relateflow <> '' and requestid <> ${thisRequest}`
