import { Ended, Unusable } from '../ended'
import type { FormPage } from './form-page'
import { type Question, questions } from '../definition/lookups'
import type { Page } from '../definition/page'
import { textOf } from './received'
import type { Run } from './run'

type Calls = Pick<Page<any, any>, 'valueList' | 'updateList' | 'call' | 'waits' | 'openPicker'>

/** What a rule waits for beside single look-ups. As with those, a run that was overtaken meanwhile ends there. */
export function callsForRule(page: FormPage, run: Run): Calls {
  const { sheet, around } = page

  const askAll = (endpoint: string, list: Question[]) =>
    run.call(endpoint, { ...page.ids, sqllist: list.map((question, n) => ({ key: String(n), ...question })) })

  return {
    async valueList(ask) {
      const list = ask(questions)
      const results: { result?: unknown }[] | undefined = list.length ? await askAll('getSingleFieldListBySqls', list) : []
      // Only their order tells which question the answers belong to.
      if (results?.length !== list.length) throw new Unusable('getSingleFieldListBySqls')
      return results.map(({ result }) => textOf(result))
    },
    async updateList(ask) {
      if (!(await askAll('updateTableRecordListBySqls', ask(questions)))) throw new Unusable('updateTableRecordListBySqls')
    },
    call: (endpoint, body): Promise<any> => run.answer(page.replyForRule(endpoint, body)),
    waits: () => run.answer(page.waits()),
    async openPicker(key) {
      const chosen = await run.answer(page.ask(key, async () => around.pick?.(sheet.item(key), sheet.formData)))
      if (!chosen) throw new Ended('cancelled')
      sheet.merge(run.view(sheet.formData), chosen)
    },
  }
}
