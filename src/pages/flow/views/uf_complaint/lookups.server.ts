import { value } from '@gateway/lookup'
import { restrictedUnit } from './ids'

/** Somebody's id when he works in the unit that sees no history, else nothing. */
export const restrictedPerson = (person: string) => value`select id from humres where id = ${person} and orgid = ${restrictedUnit}`
