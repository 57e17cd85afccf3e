import { thisRequest, update, updateOnce } from '@gateway/lookup'

export const assignRoom = (room: string) => update`update uf_at_stay set rzfj = ${room} where requestid = ${thisRequest}`

/** The server makes the id: one from the phone would make each repeat look like a new message. */
const queueMessage = (phone: string, content: string) => updateOnce`
  insert into common_mesg (id, phone, content, inserttime, source)
  values (lower(hex(randomblob(16))), ${phone}, ${content}, datetime('now', 'localtime'), '住宿通知')`

/** Two names, since a repeat is told from the last call of the same name. */
export { queueMessage as tellNewcomer, queueMessage as tellRoommate }
