import { inDays, type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'

export const sample: Sample = {
  main: { begindate: inDays(10), enddate: inDays(16), bookticket: yesNoLists.common.yes, reason: '驻外满半年，回家探亲' },
  tables: {
    uf_ticketinfo: [
      { airdate: inDays(10), route: '成都—福州' },
      { airdate: inDays(16), route: '福州—成都' },
    ],
  },
}
