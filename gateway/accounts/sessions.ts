import { now } from '../../src/utils/dates'
import type { Call, Person } from '../call'
import { newId, readToken } from './cipher'
import type { Database } from '../database'

export const sessionTables = `
  create table session (token text primary key, person text, device text, ended text default '');
  create table signindevice (person text, device text, brand text, model text, created text, forgotten integer default 0);
`
const longestSkew = 10 * 60_000

/** HTTP 401, with the code that tells why. */
export class NoSession extends Error {
  constructor(readonly code = 401) {
    super('no session')
  }
}

interface Envelope {
  token: string
  timestamp: number
  nonce: string
  fingerprintDeviceId: string
  appId: string
}

/** HTTP 409: a browser or a network that got no answer sent the call again by itself, and it may have been carried out. */
export class Repeated extends Error {}

const seen = new Map<string, number>()

/** Reads the `Authorization` header; one that is old or comes from elsewhere is none, and each is good for one call. */
export function readEnvelope(header: string | undefined, settings: Call['settings']): Envelope {
  const envelope = readToken(header ?? '', settings.app.production.tokenAesKey) as Envelope
  const time = Date.now()
  const { timestamp, nonce, appId } = envelope
  if (appId !== settings.app.appId || !(Math.abs(time - timestamp) < longestSkew) || !nonce) throw new NoSession()
  if (seen.has(nonce)) throw new Repeated()
  seen.set(nonce, time)
  for (const [old, at] of seen) {
    if (time - at < 2 * longestSkew) break
    seen.delete(old)
  }
  return envelope
}

export const findPerson = (db: Database, column: 'id' | 'loginname', value: string) =>
  db.get<Person>(`select id, objname, objno, loginname, orgid, seclevel from humres where ${column} = ?`, value)

/** Whoever a session belongs to. */
export function findUser(db: Database, { token, fingerprintDeviceId }: Envelope): Person {
  const session = db.get('select person, device, ended from session where token = ?', token)
  // Another system opened it without knowing the device: it belongs to the first one that shows it.
  if (session?.device === '' && fingerprintDeviceId) {
    db.run('update session set device = ? where token = ?', fingerprintDeviceId, token)
    session.device = fingerprintDeviceId
  }
  if (!session || session.ended === 'signedOut' || session.device !== fingerprintDeviceId) throw new NoSession()
  if (session.ended) throw new NoSession(40120)
  return findPerson(db, 'id', session.person)!
}

/** A new session; those of the same person on other devices end. */
export function startSession(db: Database, person: string, device: string, brand = '', model = ''): string {
  const token = newId()
  db.together(() => {
    db.run(
      "update session set ended = case when device = ? then 'signedOut' else 'elsewhere' end where person = ? and ended = ''",
      device,
      person,
    )
    db.insert('session', [{ token, person, device }])
    db.insert('signindevice', [{ person, device, brand, model, created: now() }])
  })
  return token
}

/** Takes who is signed in, and how everybody signs in, over into data that are made anew. */
export function takeAccounts(from: Database, to: Database) {
  try {
    to.together(() => {
      for (const table of ['session', 'signindevice']) to.insert(table, from.all(`select * from ${table} order by rowid`))
      for (const { id, password, tel2 } of from.all('select id, password, tel2 from humres'))
        to.run('update humres set password = ?, tel2 = ? where id = ?', password, tel2, id)
    })
  } catch {
    // An older version kept its accounts in another way: everybody signs in again.
  }
}
