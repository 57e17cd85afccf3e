import type { FormPage } from './form-page'
import type { Item, Option } from '../definition/items'
import { textOf } from './received'
import { mapValues, type Values } from '../records'

type Lists = Record<string, Option[] | undefined>

const nameOfList = ({ beside, fieldtype }: Item) => beside ?? fieldtype!

/** The option lists of a page, each asked for once. */
export class OptionLists {
  private readonly lists = new Map<string, Promise<Option[] | undefined>>()

  constructor(private readonly page: FormPage) {}

  /** Options for every open choice that has none yet; one round for all of them. Those that a rule gives stay. */
  async load(): Promise<void> {
    const choices = this.page.sheet.choices()
    const lower = Promise.all(choices.filter(({ under }) => under).map(item => this.loadUnder(item)))
    const waiting = choices.filter(({ list, under }) => !list && !under)
    this.ask(
      waiting.filter(({ beside }) => !beside),
      typeids => this.page.call('getBusinessSelectCodeInfo', { typeids, requestid: this.page.requestid }),
    )
    this.ask(
      waiting.filter(({ beside }) => beside),
      options => this.beside(options),
    )
    for (const item of waiting) {
      const list = await this.lists.get(nameOfList(item))
      if (list) item.list ??= list
    }
    await lower
  }

  /** The options that a rule could not get, unless it has asked for others meanwhile. */
  private async loadUnder(item: Item) {
    const { under, fieldtype: typeid } = item
    const lists: Lists | undefined = await this.page
      .call('getUnderSelectCodeInfoByPidList', { typeidAndPidList: [{ pid: under, typeid }] })
      .catch(() => undefined)
    if (lists && item.under === under) Object.assign(item, { list: lists[under!] ?? item.list, under: undefined })
  }

  /** A list that does not come is asked for again the next time. */
  private ask(items: Item[], call: (names: string[]) => Promise<Lists | undefined>) {
    const names = [...new Set(items.map(nameOfList))].filter(name => !this.lists.has(name))
    if (!names.length) return
    const reply = call(names)
    for (const name of names) {
      const list = reply.then(
        lists => lists?.[name] ?? [],
        () => void this.lists.delete(name),
      )
      this.lists.set(name, list)
    }
  }

  private async beside(options: string[]): Promise<Lists> {
    const { page } = this
    const rows: Values[] | undefined = await page.call('getTableRecordsBySql', {
      ...page.ids,
      queryName: 'optionsBeside',
      params: [options],
    })
    const lists: Lists = {}
    for (const { known, id, objname } of (rows ?? []).map(row => mapValues(row, textOf))) (lists[known] ??= []).push({ id, objname })
    return lists
  }
}
