import { asMarkup, onRefusalOnly, yesNoLists } from '@/flow'
import type { Page } from './fields'

/** A stored log ends each entry with a character reference, and parts the entries by a blank. */
const end = '&#10;'
export const entriesOf = (log: string) =>
  log
    .split(end)
    .map(entry => entry.trimStart())
    .filter(Boolean)
const logOf = (entries: string[]) => entries.map(entry => entry + end).join(' ')

/** Without markup and blanks: the approval history may word an opinion in its own way, shorten it, or add to it. */
const wordsOf = (opinion: string) => opinion.replaceAll(/<[^>]*>|&nbsp;|\s/gi, '')
const isAlike = (one: string, other: string) => one.startsWith(other) || other.startsWith(one)

/** What the latest attempt has stored, if it was then refused: the history holds no such opinion. */
function unsentEntry(log: string[], name: string, submitted: string[]) {
  const sent = [...submitted]
  const isUnsent = (entry: string) => {
    if (!entry.startsWith(`${name}:`)) return false
    const opinion = entry.slice(name.length + 1)
    const at = sent.findIndex(words => [opinion, asMarkup(opinion)].some(said => isAlike(words, wordsOf(said))))
    if (at >= 0) sent.splice(at, 1)
    return at < 0
  }
  return log.filter(isUnsent).at(-1)
}
function dropLast(log: string[], entry: string) {
  const at = log.lastIndexOf(entry)
  if (at >= 0) log.splice(at, 1)
}

/** Whatever is not exactly the word of consent is a dissent. */
export async function countersign({ opinion, userInfo, value, find, update }: Page) {
  const name = (await onRefusalOnly(value.personName(userInfo.id), '')) || userInfo.objname
  const [stored] = await find.signatures()
  if (!stored) return
  const submitted = (await find.submittedBy(name)).map(({ remark }) => wordsOf(remark)).filter(Boolean)
  const [log, dissents] = [entriesOf(stored.opinionall), entriesOf(stored.xghqyj)]
  const unsent = unsentEntry(log, name, submitted)
  if (!opinion && !unsent) return
  if (unsent) for (const entries of [log, dissents]) dropLast(entries, unsent)

  const entry = `${name}:${opinion}`
  if (opinion) log.push(entry)
  if (opinion && opinion !== '同意') dissents.push(entry)
  const { yes, no } = yesNoLists.staff
  const flag = dissents.length ? yes : stored.xghqr === yes ? no : stored.xghqr
  await update.sign(stored.opinion, log.at(-1) ?? '', logOf(log), flag, logOf(dissents))
}
