import { daysAfter, today } from '../src/utils/dates'
import type { Table } from './table'

type Row = Record<string, string | number>
export interface Values {
  /** '' leaves a field empty; of a list, each request gets one. */
  main?: Record<string, Row[string] | Row[string][]>
  /** The rows of sub-tables. */
  tables?: Record<string, Row[]>
}

/** What the sample requests of a form need beyond values that fit its field types. */
export interface Sample extends Values {
  /** The same at single nodes, by layout. `node` is the node's id, for rules that compare `currentnode`. */
  layouts?: Record<string, Values & { node?: string }>
  /** A second request at single nodes, by layout: one that the rules refuse to submit as it stands. */
  refused?: Record<string, Values>
  /** What option and record fields offer, by field (`table.column` for a column): the name of each id. */
  choices?: Record<string, Record<string, string>>
  /** Texts, options or records for the labels that match a pattern, before the common ones of `make/values/words.ts`. */
  words?: Record<string, string[]>
  /** The requests were written by `demo` himself, who may delete them. */
  mine?: true
  /** The requests are submitted though no look-up is answered, `except` at the layouts that check something. */
  lookupsOnlyFill?: true | { except: string[] }
  /** Columns that are no fields of a form, since look-ups alone read them: of the main table, or `table.column`. */
  forLookups?: string[]
  /** What the form's look-ups read in other tables: rows, or `{ columns }` without any, or a `{ view }`. All who name a table add to it. */
  others?: Record<string, Row[] | Table>
}

/** A date so many days from today. */
export const inDays = (days: number) => daysAfter(today(), days)

/** Rows of `selectitem`: options of a list that stand under one parent, or with '' at its top. */
export const optionsUnder = (typeid: string, pid: string, names: Record<string, string>) =>
  Object.entries(names).map(([id, objname]) => ({ id, objname, pid, typeid }))
