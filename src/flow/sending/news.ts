import { type Change, changesBetween, together, wordsOf } from '../opened/view'

const mostLines = 10
const topics = {
  entries: '审批意见有更新',
  elsewhere: '以下内容已按上次的提交修改，退回后不会恢复，请联系相关人员更正',
  lost: '您填写的以下内容未能保留',
  clashes: '以下内容他人也作了修改，表单中保留了您的',
}

/** What has happened since the approver looked, and he has yet to be told. */
export class News {
  private changes: Change[] = []
  private readonly lines: Record<keyof typeof topics, string[]> = { entries: [], elsewhere: [], lost: [], clashes: [] }

  /** Notes what differs between two views of the form. */
  compare(before: string, now: string) {
    this.changes.push(...changesBetween(before, now))
  }
  add(topic: keyof typeof topics, ...lines: string[]) {
    this.lines[topic].push(...lines)
  }

  /** All of it in words, a section for each topic; he is told once. */
  take(): string[] {
    const section = (title: string, lines: string[]) => {
      const rest = lines.length > mostLines ? [`……共${lines.length}处`] : []
      return lines.length ? [`${title}：`, ...lines.slice(0, mostLines), ...rest].join('\n') : []
    }
    const told = (topic: keyof typeof topics) => section(topics[topic], [...new Set(this.lines[topic].splice(0))])
    const changes = section('以下内容有变化', together(this.changes.splice(0)).map(wordsOf))
    // Where all of it does not fit on the screen, what people wrote comes first.
    return [told('entries'), told('elsewhere'), told('lost'), told('clashes'), changes].flat()
  }
}
