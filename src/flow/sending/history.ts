import { asMarkup } from '../../utils/markup'
import { Failed } from '../ended'
import type { FormPage } from '../opened/form-page'
import type { Values } from '../records'
import { inShort } from '../opened/view'

/** What somebody did with the request. */
export interface Entry {
  /** Nothing when it names nobody. */
  by?: 'me' | 'another'
  /** He only let others read it. */
  isForward: boolean
  /** He sent it back. */
  isReturn: boolean
  opinion: string
  /** In words for the approver. */
  text: string
  /** Tells it from others. Its time is no part of it, since a server may word that anew at each reading. */
  sign: string
}

/** Without markup and blanks. */
const wordsOf = (markup: unknown) => String(markup ?? '').replaceAll(/<[^>]*>|&nbsp;|\s/gi, '')
/** Whether it has this opinion, to which some servers add words of their own. */
export const hasOpinion = (entry: Entry, opinion: string) => entry.opinion.includes(wordsOf(asMarkup(opinion)))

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

/** The approval history: a part of what the approver decides by, and the surest sign of what has become of his own decisions. */
export class History {
  /** As it was read last. */
  entries?: Entry[]
  /** The latest attempt to read it has failed. */
  private hasFailed = false
  /** As he knows it. */
  private known?: Entry[]
  private isMissed = false

  /** The reading that began with the opening of the request, while it is under way. */
  private first?: Promise<any>

  constructor(private readonly page: FormPage) {}

  /** Reads it beside the request. The form waits for it, but not for long: should it tell of a return later, the submission opens the form anew. */
  async open(): Promise<void> {
    this.first = this.ask().finally(() => (this.first = undefined))
    let timer
    const longEnough = new Promise(resolve => (timer = setTimeout(resolve, 2000)))
    await Promise.race([this.first.catch(() => {}), longEnough])
    clearTimeout(timer)
  }

  /** Somebody has sent the request back, as far as could be read. */
  get holdsReturn(): boolean {
    return !!this.entries?.some(entry => entry.isReturn)
  }

  /** For the approval panel, which shows it. */
  async load(): Promise<any> {
    const reply = await (this.first ?? this.ask())
    this.known = this.entries
    return reply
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

  private async ask() {
    const { page } = this
    const reply = await page.call('getFlowApproveRecords', { ...page.ids, workflowid: page.opened.mainJson.workflowid })
    if (!reply) throw new Failed('getFlowApproveRecords', false)
    const records: Values[] = reply.records ?? []
    this.entries = records.map(record => this.entryOf(record))
    this.hasFailed = false
    return { ...reply, records }
  }

  private entryOf({ fnodename, foperateid, foperatename, logtypename, fremark }: Values): Entry {
    const { id, objname } = this.page.around.userInfo
    const who = [foperatename, logtypename].filter(Boolean).join(' ')
    const isMine = foperateid ? foperateid === id : foperatename === objname
    return {
      by: foperateid || foperatename ? (isMine ? 'me' : 'another') : undefined,
      isReturn: isReturn(logtypename),
      isForward: String(logtypename ?? '').includes('转发'),
      opinion: wordsOf(fremark),
      text: fremark ? `${who}：${inShort(fremark)}` : who,
      sign: [fnodename, foperateid, foperatename, logtypename, wordsOf(fremark)].join('|'),
    }
  }

  /** What was added since; nothing when the history can't tell. */
  since(before: Entry[] | undefined): Entry[] | undefined {
    if (!before || this.hasFailed || !this.entries?.length) return
    const entries = added(before, this.entries)
    return entries.every(({ by }) => by) ? entries : undefined
  }

  /** The approver's own decisions among these. */
  decidedSince(before: Entry[] | undefined): Entry[] | undefined {
    return this.since(before)?.filter(({ by, isForward }) => by === 'me' && !isForward)
  }

  /** What he must be told of it: the entries of others that he does not know, or that it can't be read any more. */
  get news(): string[] {
    const { entries, hasFailed, isMissed, known, page } = this
    if (page.historyHidden || !known) return []
    if (hasFailed) return isMissed ? [] : ['暂时无法读取，可能有新的意见']
    // The same words again tell him nothing, such as those that a server adds whenever somebody reads the request.
    return entries!.flatMap(({ by, sign, text }) => (by === 'me' || known.some(entry => entry.sign === sign) ? [] : text))
  }

  /** He is told. */
  takeNews(): string[] {
    const { news, hasFailed } = this
    this.isMissed = hasFailed
    if (!hasFailed) this.known = this.entries
    return news
  }
}
