import { updateIfAny, value } from '@gateway/lookup'

/** A task that any form has recorded under this number. */
export const earlierTask = (flowno: string) => value`select id from uf_tmc_push_task where flowno = ${flowno} limit 1`

/** Hands a booking to a travel platform, unless the request has handed it over before. */
export const addBookingTask = (flowno: string, source: string, pushtype: string, flowtype: string) => updateIfAny`
  insert into uf_tmc_push_task (id, flowno, source, pushtype, flowtype, pushstatus, flowstatus, createtime, updatetime)
  select lower(hex(randomblob(16))), ${flowno}, ${source}, ${pushtype}, ${flowtype}, '0', '1',
    datetime('now', 'localtime'), datetime('now', 'localtime')
  where not exists (select 1 from uf_tmc_push_task where flowno = ${flowno} and source = ${source} and pushtype = ${pushtype})`

export const taskTable = {
  uf_tmc_push_task: { columns: ['id', 'flowno', 'source', 'pushtype', 'flowtype', 'pushstatus', 'flowstatus', 'createtime', 'updatetime'] },
}
