import type { Settings } from '../scripts/settings.mjs'
import type { Replies } from '../src/utils/replies'
import type { Database } from './database'

export interface Person {
  id: string
  objname: string
  objno: string
  loginname: string
  orgid: string
  seclevel: number
}

/** What an endpoint knows of a call beside its body. */
export interface Call {
  db: Database
  settings: Settings
  /** Whoever is signed in. Endpoints that answer without a session have nobody. */
  user: Person
  /** The device's own id. */
  device: string
  token: string
}

/** Answers a call: what it returns becomes the reply's `data`. */
export type Endpoint = (body: any, call: Call) => unknown
/** Those that many pages call answer what the app expects of them. */
export type Endpoints = Record<string, Endpoint> & { [Name in keyof Replies]?: (body: any, call: Call) => Replies[Name] }

/** Answers with another code than 200 and a message for the user. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 500,
    /** What else the reply says, beside its code. */
    readonly beside: object = {},
  ) {
    super(message)
  }
}
