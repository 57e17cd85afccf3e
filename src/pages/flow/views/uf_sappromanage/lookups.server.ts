import { thisRequest, value } from '@gateway/lookup'

export const handlerLogEntryOfUser = (user: string) =>
  value`select runattentman from uf_operatsublist where requestid = ${thisRequest} and runattentman = ${user}`
