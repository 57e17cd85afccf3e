import { rows } from '@gateway/lookup'

export const collections = (serials: string[]) => rows('amt', 'acc_name', 'bank_name', 'opp_acc_name')`
  from bfs_collect where serial_id in ${serials} order by rowid`
