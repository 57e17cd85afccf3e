/*
 * Defines the tables for pushed messages, signatures and read marks, and fills the first two;
 * `messageread` starts empty. Ages in hours are turned into times counted back from now.
 */
import { now } from '../../src/utils/dates'
import type { Database } from '../database'
import { signatures, systemMessages } from '../tables/systemMessages'
import { idFrom } from './chance'

const tables = `
  create table systemmessage (
    id text primary key, system text, created text, title text, content text, pushtype integer, route text default ''
  );
  create table signature (id text primary key, created text, content text, requestcreator text);
  create table messageread (person text, type text, readdate text, primary key (person, type));
`
const hoursAgo = (hours: number) => now(new Date(Date.now() - hours * 3_600_000))

/** What was pushed to the phones, beside the requests and notices that speak for themselves. */
export function makeMessages(db: Database) {
  db.define(tables)
  for (const [system, messages] of Object.entries(systemMessages))
    db.insert(
      'systemmessage',
      messages.map(({ hours, pushType = 0, route = '', ...texts }) => {
        // The id comes from system and title, so titles must be distinct within a system. Whatever
        // remains in `texts` goes into the row as it is, so its keys have to be column names.
        return { id: idFrom(system, texts.title), system, created: hoursAgo(hours), ...texts, pushtype: pushType, route }
      }),
    )
  db.insert(
    'signature',
    signatures.map(({ hours, ...texts }) => ({ id: idFrom('signature', texts.content), created: hoursAgo(hours), ...texts })),
  )
}
