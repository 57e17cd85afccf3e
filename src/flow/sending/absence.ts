import type { Surroundings } from '../definition/page'
import { Ended, Failed } from '../ended'
import type { FormPage } from '../opened/form-page'
import type { Decision } from './decisions'

const isSentence = (words: string) => /\p{Script=Han}/u.test(words)

/**
 * Whoever leaves the page after a tap on 提交 or 退回 has decided: it goes on to its end without him, and says nothing on the pages that he
 * opens meanwhile. What waits for an answer of his, be it only a message that he must confirm, lets nothing more go out. He is told at the end,
 * by the request's title.
 */
export class Absence {
  /** What waits for him. */
  private readonly words: string[] = []

  constructor(
    private readonly page: FormPage,
    private readonly around: Surroundings,
  ) {}

  /** What the app offers to the page. */
  get surroundings(): Surroundings {
    const { page, around, words } = this
    function ask(question: string): never {
      words.push(question)
      throw new Ended(question)
    }
    return {
      ...around,
      toast: message => page.left || around.toast(message),
      alert: message => (page.left ? words.push(message) : around.alert(message)),
      confirm: async (message, ...more) => (page.left ? ask(`需要您确认：${message}`) : around.confirm(message, ...more)),
      pick: async (item, record) => (page.left ? ask(`需要您选择${item.label}`) : around.pick?.(item, record)),
    }
  }

  /** Nothing goes out while something waits for him, also when a rule has passed over the end of its question. */
  hold() {
    if (this.words.length) throw new Ended('left')
  }

  /** What became of all that he has changed. Earlier attempts may have saved a part of it. */
  private get changes(): string {
    const { edits, submission, server } = this.page
    if (!edits) return ''
    if (submission.isStored) return '您的修改已保存'
    return submission.savedEdits || server.saves.unanswered ? '您的修改可能未全部保存' : '您的修改未能保存'
  }

  /** A decision has ended: it was taken, unless `end` has stopped it. */
  tell({ endpoint }: Decision, end?: unknown) {
    const { page, words } = this
    const { decisions } = page.submission
    if (!page.left || !(end || words.length)) return
    const what = endpoint === 'backFlow' ? '退回' : '提交'
    const became = decisions.areAnswered ? `未${what}` : `的${what}结果未能确认，请稍后在待办事项中查看`
    const reason = end instanceof Failed ? end.words : end instanceof Ended && isSentence(end.message) ? end.message : ''
    this.say(end ? became : '', ...words, reason, end ? this.changes : '')
  }

  /** He closes the page. Whoever was told to wait for the form may take it for submitted. */
  begin() {
    const { page } = this
    page.left = true
    if (page.submission.isTooEarly) this.say('未提交', '点击“提交”时表单尚未加载完成', this.changes)
  }

  private say(became: string, ...words: string[]) {
    const { page, around } = this
    around.alert([...new Set([`“${page.requestname}”${became}`, ...words].filter(Boolean))].join('\n\n'))
  }
}
