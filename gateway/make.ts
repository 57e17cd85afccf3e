/*
 * Defines the session, profile and attachment tables in one database and then hands that same
 * database to `makeCompany`.
 */
import { Database } from './database'
import { profileTables } from './endpoints/profile'
import { sessionTables } from './sessions'
import { makeCompany } from './tables/company'

/** Everything that the stand-in starts with. */
export function fill(db: Database) {
  db.define(sessionTables)
  db.define(profileTables)
  db.define('create table attach (id text primary key, objname text, type text, content blob, person text)')
  makeCompany(db)
}
