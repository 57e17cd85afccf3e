import { given, type Key, keysOf, type Layout, type Rule } from '@/flow'
import { type Fields, form, type Page } from './fields'
import type * as lookups from './lookups.server'

type Node = Layout<Fields, typeof lookups>
export type Check = Rule<Page> & { needs?: Needed[] }
/** What a check insists on, though it is not the node's to decide. */
type Needed = 'lastfinishratio' | 'sellcredittype' | 'applycreditamount' | 'availcreditamount'

/** One thing that a node does, with the fields that it needs. */
export interface Step extends Pick<Node, 'show' | 'edit' | 'hideButtons' | 'watchers'> {
  /** On opening, from the request alone. */
  prepare?: Rule<Page>[]
  /** On opening, with the server's help. */
  load?: Rule<Page>[]
  checks?: Check[]
  /** Asked once all checks are through. */
  questions?: Check[]
}

const known = keysOf(form.fields).filter(key => !form.fields[key].assumed)
const everywhere: Key<Fields>[] = [
  'flowno',
  'distrname',
  'distrdept',
  'distrbigregion',
  'province',
  'custlevel',
  'xypj',
  'credittype',
  'sellcredittype',
  'lastcreditamount',
  'applycreditamount',
  'modifcreditamount',
  'validenddate',
  'availcreditamount',
  'overdueamount',
  'lastfinishratio',
  'ratifycreditamount',
]

/** The layout of a node from its steps. All of them prepare before any asks, so that no limit waits for the server. */
export function node(...steps: Step[]): Node {
  const shown: string[] = [...everywhere, ...steps.flatMap(step => step.show ?? [])]
  // The sentence about the organisation names its type.
  if (!shown.includes('velto_creditorg')) shown.push('creditorgtype')
  return {
    hide: known.filter(key => !shown.includes(key)),
    edit: steps.flatMap(step => step.edit ?? []),
    hideButtons: steps.flatMap(step => step.hideButtons ?? []),
    doAfterGetData: [...steps.flatMap(step => step.prepare ?? []), ...steps.flatMap(step => step.load ?? [])],
    watchers: Object.assign({}, ...steps.map(step => step.watchers)),
    submitBefore: [...steps.flatMap(step => step.checks ?? []), ...steps.flatMap(step => step.questions ?? [])],
  }
}

/** Refuses without a value that `openIfMissing` has opened then. */
export const needed = (key: Needed, message: string): Check => Object.assign(given(key, message), { needs: [key] })
/** What checks insist on may be entered where the request came without it. */
export const openIfMissing =
  (...keys: Needed[]) =>
  ({ formData, edit }: Page) =>
    edit(keys.filter(key => !formData[key]))
