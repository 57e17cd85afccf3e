import { newId } from './accounts/cipher'
import { type Call, Refusal } from './call'
import type { Record_ } from './database'
import { idFrom } from './make/chance'

/**
 * What somebody writes and files comes with a key, the same at each try: under the id that this gives, it is kept once, with its latest content.
 * A try that a later one has overtaken on its way changes nothing. Nobody waits for its answer any more.
 */
export function readFiled({ filingkey, filingtry, ...content }: Record_, { db, user }: Call): { id: string; content: Record_ } {
  if (!filingkey) return { id: newId(), content }
  const id = idFrom('filed', user.id, String(filingkey))
  const isLatest = db.run(
    'insert into filing values (?, ?) on conflict do update set latest = excluded.latest where excluded.latest >= latest',
    id,
    Number(filingtry) || 0,
  )
  if (!isLatest) throw new Refusal('已有更新的内容')
  return { id, content }
}
