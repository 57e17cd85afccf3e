import { Failed } from '../ended'
import type { FormPage } from '../opened/form-page'
import type { Values } from '../records'
import { inShort } from '../opened/view'

/** What somebody did with the request. */
interface Entry {
  /** Nothing when it names nobody. */
  by?: 'me' | 'another'
  /** Nothing was decided: he let others read it, read it himself, or left a note. */
  isAside: boolean
  /** He sent it back. */
  isReturn: boolean
  /** In words for the approver. */
  text: string
  /** Tells it from others. Its time is no part of it, since a server may word that anew at each reading. */
  sign: string
}

interface Reading {
  /** For whoever shows it. */
  reply: Values
  entries: Entry[]
}

/** Without markup and blanks. */
const wordsOf = (markup: unknown) => String(markup ?? '').replaceAll(/<[^>]*>|&nbsp;|\s/gi, '')

/** What was done with a request comes in the server's words. */
export const isReturn = (logtypename: unknown) => String(logtypename ?? '').includes('退回')

/** The entries of `now` that `before` lacks, in whatever order they come. */
function added(before: Entry[], now: Entry[]): Entry[] {
  const known = before.map(({ sign }) => sign)
  return now.filter(({ sign }) => {
    const at = known.indexOf(sign)
    if (at >= 0) known.splice(at, 1)
    return at < 0
  })
}

/** The approval history: a part of what the approver decides by, and the only sure word on what has become of the request. */
export class History {
  /** As it was read last. */
  private entries?: Entry[]
  /** The latest attempt to read it has failed. */
  hasFailed = false
  /** As it was when the request came to him. */
  private first?: Entry[]
  /** What of it he knows; nothing where nobody shows it to him. */
  private known?: Entry[]
  /** He knows that it can't be read. */
  private isMissed = false
  /** The reading that began with the opening of the request, while it is under way. */
  private opening?: Promise<Reading>
  /** How often it was asked for, and the latest of these questions that was answered. */
  private asked = 0
  private answered = 0

  constructor(private readonly page: FormPage) {}

  /** Reads it beside the request. The form waits for it, but not for long: should it tell of a return later, the submission opens the form anew. */
  async open(): Promise<void> {
    this.opening = this.ask().finally(() => (this.opening = undefined))
    let timer
    const longEnough = new Promise(resolve => (timer = setTimeout(resolve, 2000)))
    await Promise.race([this.opening.then(() => this.arrive()).catch(() => {}), longEnough])
    clearTimeout(timer)
  }

  /** Somebody has sent the request back, as far as could be read. */
  get holdsReturn(): boolean {
    return !!this.entries?.some(entry => entry.isReturn)
  }

  /** For the approval panel, which shows it, or says that it can't be read. */
  async load(): Promise<any> {
    this.known ??= []
    try {
      const { reply, entries } = await (this.opening ?? this.ask())
      // He has not decided by what shows only after his tap.
      if (!this.page.submission.running) this.known = entries
      this.arrive()
      return reply
    } catch (failure) {
      this.isMissed = true
      throw failure
    }
  }

  /** False without a reply. */
  async read(): Promise<boolean> {
    try {
      await this.ask()
      return true
    } catch (failure) {
      this.hasFailed = true
      return failure instanceof Failed && !failure.unsure
    }
  }

  private async ask(): Promise<Reading> {
    const { page } = this
    const turn = ++this.asked
    const reply = await page.call('getFlowApproveRecords', { ...page.ids, workflowid: page.opened.mainJson.workflowid })
    if (!reply) throw new Failed('getFlowApproveRecords', false)
    const records: Values[] = reply.records ?? []
    const entries = records.map(record => this.entryOf(record))
    // A slow answer may come after that to a later question.
    if (turn > this.answered) Object.assign(this, { entries, hasFailed: false, answered: turn })
    return { reply: { ...reply, records }, entries }
  }

  private entryOf({ fnodename, foperateid, foperatename, logtypename, fremark }: Values): Entry {
    const { id, objname } = this.page.around.userInfo
    const who = [foperatename, logtypename].filter(Boolean).join(' ')
    const isMine = foperateid ? foperateid === id : foperatename === objname
    return {
      by: foperateid || foperatename ? (isMine ? 'me' : 'another') : undefined,
      isReturn: isReturn(logtypename),
      isAside: /转发|查看|批注/.test(String(logtypename ?? '')),
      text: fremark ? `${who}：${inShort(fremark)}` : who,
      sign: [fnodename, foperateid, foperatename, logtypename, wordsOf(fremark)].join('|'),
    }
  }

  /** The request stands here now, with this history; unless it did before. */
  begin() {
    this.first ??= this.entries
  }
  /** The same when it was read beside the submissions: a decision without an answer may stand there already. */
  private arrive() {
    if (this.page.submission.decisions.areAnswered) this.begin()
  }
  /** It has come to him anew. */
  beginAnew() {
    this.first = this.entries
  }

  /** What was decided since the request came to him; nothing when the history can't tell. */
  get since(): Entry[] | undefined {
    const { entries, first, hasFailed } = this
    if (!first || !entries?.length) return
    const since = added(first, entries)
    const decided = since.filter(({ isAside }) => !isAside)
    // What was read before still holds, but more may have happened.
    return since.every(({ by }) => by) && (decided.length || !hasFailed) ? decided : undefined
  }

  /** The same in its own words, as far as he may read them. */
  get wordsSince(): string[] {
    const isOpen = !this.page.historyHidden
    return (this.since ?? []).flatMap(({ by, text }) => (isOpen || by === 'me' ? text : []))
  }

  /** What he must be told of it: the entries of others that he does not know, and once that it can't be read any more. */
  get news(): string[] {
    const { entries = [], hasFailed, isMissed, known, page } = this
    if (page.historyHidden || !known) return []
    // The same aside again tells him nothing, such as one that a server adds whenever somebody reads the request.
    const isKnown = ({ isAside, sign }: Entry) => isAside && known.some(entry => entry.sign === sign)
    const unknown = added(known, entries).flatMap(entry => (entry.by === 'me' || isKnown(entry) ? [] : entry.text))
    return hasFailed && !isMissed ? [...unknown, '暂时无法读取，可能有新的意见'] : unknown
  }

  /** He is told. */
  takeNews(): string[] {
    const { news, entries, hasFailed, known } = this
    this.isMissed = hasFailed
    this.known = known && (entries ?? known)
    return news
  }
}
