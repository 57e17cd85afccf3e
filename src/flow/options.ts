import type { FormPage } from './form-page'
import type { Option } from './items'

/** A tree, such as provinces with their cities, comes as one list. The fields of its lower levels get their options from a rule. */
function topLevelOf(options: (Option & { pid?: string })[]): Option[] {
  const ids = new Set(options.map(({ id }) => id))
  return options.filter(({ pid }) => !pid || !ids.has(pid))
}

/** The option lists of a page, each asked for once. */
export class OptionLists {
  private readonly lists = new Map<string, Promise<Option[] | undefined>>()

  constructor(private readonly page: FormPage) {}

  /** Options for every open choice that has none yet; one call for all of them. Those that a rule gives stay. */
  async load(): Promise<void> {
    const waiting = this.page.sheet.choices().filter(({ list }) => !list)
    const typeids = [...new Set(waiting.map(item => item.fieldtype!))].filter(type => !this.lists.has(type))
    if (typeids.length) {
      const reply = this.page.call('getBusinessSelectCodeInfo', { typeids })
      for (const type of typeids) {
        const list = reply.then(
          lists => topLevelOf(lists?.[type] ?? []),
          () => void this.lists.delete(type),
        )
        this.lists.set(type, list)
      }
    }
    for (const item of waiting) {
      const list = await this.lists.get(item.fieldtype!)
      if (list) item.list ??= list
    }
  }
}
