import { rows } from '@gateway/lookup'

/** An option, provided that it is one of the confirmation's statuses. */
export const confirmationStatus = (option: string) => rows('id as confirmstatus', 'objname as confirmstatus_name')`
  from selectitem where id = ${option} and typeid = '8a8acee2737e1d6e01737eb9d16d511e'`
