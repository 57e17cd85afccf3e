import { computed, nextTick, reactive, ref, shallowReactive, watch } from 'vue'
import { selfServiceApi } from '@/utils/selfServiceApi'
import type { Data } from '@/flow/definition/fields'
import { isChoice, type Item, type Option } from '@/flow/definition/items'
import { optionsIn } from '@/flow/opened/received'
import { banner, closePage, dialog, navigateTo, saidOf, toast, usePage } from '@/runtime'
import { errorReq } from '@/utils/errorReq'
import { filing } from '@/utils/filing'
import { wait } from '@/utils/later'
import { api, type Reply, request, RequestFailed } from '@/utils/request'
import { useUnanswered } from './unanswered'
import { type Entries, itemsAndData } from './entries'

type Values<F> = Omit<Data<F>, 'id' | 'requestid'>
type Name<F> = keyof F & string

/** What the rules of a request page work with. */
interface Rules<F extends Entries> {
  formData: Values<F>
  item(key: Name<F>): Item
  /** Empties fields together with their texts. */
  clear(...keys: Name<F>[]): void
  /** Shows fields and requires them, or hides and empties them. */
  demand(when: boolean, ...keys: Name<F>[]): void
}
/** A watcher first takes away what belonged to the earlier choice, which a failed call would leave standing. */
export interface WatcherRules<F extends Entries> extends Rules<F> {
  /** Its fields are as they were: it runs again because a call failed, and what the user has chosen since is to stay. */
  again: boolean
  /** Calls the gateway. The watcher ends here without a reply, or when its fields have changed again meanwhile. */
  ask<Answer = any>(...call: Parameters<typeof request>): Promise<Reply<Answer>>
  /** The same for a call whose refusal is a failure, too; gives its data. */
  get<Answer = any>(...call: Parameters<typeof request>): Promise<Answer>
  /** The first record that a named look-up finds. */
  find(queryName: string, ...params: string[]): Promise<Record<string, string> | undefined>
}

export interface RequestPage<F extends Entries> {
  title: string
  /** In the order in which they show. */
  fields: F
  /** What the form holds at first; it may name keys that have no field. */
  start?: Partial<Values<F>> & Record<string, unknown>
  /** The path that takes the whole form. */
  submit: string
  /** The path that takes it as a draft: "保存" then stands in place of "取消". */
  save?: string
  /** Each runs at first and whenever one of its fields has changed; the key names them, joined by ",". */
  watchers?: Record<string, (rules: WatcherRules<F>) => unknown>
  /** Which options of its list a field offers; without it, all. */
  options?: { [K in Name<F>]?: (list: Option[]) => Option[] }
  /** A field marked `customEvent` was tapped. */
  clickItem?: (rules: Rules<F>, item: Item) => unknown
  /** Last values and checks, once the form is valid: gives what keeps it from being sent. */
  check?: (rules: Rules<F>) => string | undefined | void
  /** What goes out, where that is not the form as it stands. */
  body?: (values: Values<F>) => object
  /** The user's own requests don't show it. */
  unlisted?: boolean
  /** Tells of the success, in place of the line across the top; `named` adds of what, once the user has another page before him. */
  done?: (named: (message: string) => string) => unknown
}

class Overtaken extends Error {}
const quiet = { showLoading: false }
const readingTime = 1200

/** The option lists by their ids. Pages that keep drafts are served by an older endpoint. */
async function getSelectData(typeids: string[], older: boolean): Promise<Record<string, Option[]> | undefined> {
  const { code, data } = await (older
    ? request(selfServiceApi.getSelectItemByTypeid, { types: typeids.join() }, quiet)
    : request(api.getBusinessSelectCodeInfo, { typeids }, quiet))
  if (code !== 200) return
  return optionsIn(older ? Object.fromEntries(data.map(({ typeid, selectItem }: any) => [typeid, selectItem])) : data) ?? undefined
}

/**
 * A page on which the user writes a request of his own, which one call takes whole. `RequestForm` draws it:
 *   const request = useRequestPage({ title, fields: { reason: required(field.longText('事由')) }, submit: path })
 *   <RequestForm :request="request" />
 */
export function useRequestPage<F extends Entries>(description: RequestPage<F>) {
  const page = usePage({ title: description.title })
  const blank = itemsAndData(description.fields)
  const items: Item[] = reactive(blank.items)
  const formData: Record<string, any> = reactive({ ...blank.data, ...description.start })

  const rules: Rules<F> = {
    formData: formData as Values<F>,
    item: key => items.find(item => item.key === key)!,
    clear(...keys) {
      for (const key of keys) for (const name of [key, `${key}_name`]) if (name in formData) formData[name] = ''
    },
    demand(when, ...keys) {
      for (const key of keys) Object.assign(rules.item(key), { isHidden: !when, required: when })
      if (!when) rules.clear(...keys)
    },
  }

  const choices = items.filter(item => isChoice(item) && item.fieldtype && !item.list && !item.disabled)
  const optionsFailed = ref(false)
  async function getSelectList() {
    optionsFailed.value = false
    const typeids = [...new Set(choices.map(({ fieldtype }) => fieldtype!))]
    const lists = await getSelectData(typeids, !!description.save).catch(() => undefined)
    optionsFailed.value = !lists
    for (const item of choices) {
      const { key, fieldtype } = item
      const list = lists?.[fieldtype!] ?? []
      item.list = description.options?.[key]?.(list) ?? list
      // A field may start on an option of which only the id is known.
      formData[`${key}_name`] ||= item.list.find(({ id }) => id === formData[key])?.objname ?? ''
    }
  }
  if (choices.length) void getSelectList()

  const working = new Set<Promise<unknown>>()
  /** The watchers whose last run ended at a failed call, each with the way to run it again. */
  const failed = shallowReactive(new Map<string, () => void>())
  for (const [keys, watcher] of Object.entries(description.watchers ?? {})) {
    let latest = 0
    async function run(again: boolean) {
      const mine = ++latest
      failed.delete(keys)
      const ask: WatcherRules<F>['ask'] = async (...call) => {
        const reply = await request<any>(...call)
        if (mine !== latest) throw new Overtaken()
        return reply
      }
      const get: WatcherRules<F>['get'] = async (...call) => {
        const { code, data } = await ask(...call)
        if (code !== 200) throw new RequestFailed(call[0], code)
        return data
      }
      const find: WatcherRules<F>['find'] = async (queryName, ...params) =>
        (await get(api.getTableRecordsBySqlNoValid, { queryName, params }, quiet))?.[0]
      try {
        await watcher({ ...rules, again, ask, get, find })
      } catch (fault) {
        if (mine !== latest) return
        if (fault instanceof RequestFailed) failed.set(keys, () => start(true))
        else errorReq(fault, '表单规则异常')
      }
    }
    const start = (again: boolean) => {
      const work = run(again).finally(() => working.delete(work))
      working.add(work)
    }
    watch(
      () =>
        keys
          .split(',')
          .map(key => formData[key])
          .join('\n'),
      () => start(false),
      { immediate: true },
    )
  }

  /** Runs the failed watchers again, and waits for all: what they look up may set off further ones. */
  async function settle() {
    for (const run of Array.from(failed.values())) run()
    do await Promise.all(working).then(() => nextTick())
    while (working.size)
  }
  const incomplete = computed(() => optionsFailed.value || failed.size > 0)
  const loadAgain = () => Promise.all([optionsFailed.value && getSelectList(), settle()])

  const named = (message: string) => saidOf(page, message)
  const file = filing({ say: message => toast(named(message)) })
  const { isUnanswered, during, forget } = useUnanswered(page.route)
  /** The user looks himself whether what got no answer has been filed. */
  function lookForIt() {
    forget()
    if (!description.unlisted) void navigateTo('/pages/flow/flowList?type=4')
  }

  /** Stays on after a success: the page is about to close. */
  const sending = ref(false)
  async function send(path: string, validate: () => boolean): Promise<boolean> {
    await settle()
    if (!validate()) return false
    const fault = description.check?.(rules)
    if (fault) toast(named(fault))
    if (fault || (failed.size && !(await dialog({ message: named('部分内容未能加载，仍要继续吗？'), cancel: true })))) return false
    return (await during(file(path, description.body?.(rules.formData) ?? { ...formData }))).code === 200
  }
  async function btnSubReq(handle: 'save' | 'submit', validate: () => boolean) {
    if (sending.value) return
    sending.value = true
    sending.value = await send(description[handle]!, validate).catch((fault: Error) => {
      if (!description.save) errorReq(fault.message, 'btnSubReq执行catch')
      return false
    })
    if (!sending.value) return
    if (description.done) description.done(named)
    else banner(named('提交成功'))
    await wait(readingTime)
    closePage(page)
  }

  const clickItem = (item: Item) => void description.clickItem?.(rules, item)
  return {
    items,
    formData: rules.formData,
    saves: !!description.save,
    unlisted: !!description.unlisted,
    sending,
    incomplete,
    loadAgain,
    isUnanswered,
    lookForIt,
    clickItem,
    btnSubReq,
  }
}
export type OpenRequest = Omit<ReturnType<typeof useRequestPage>, 'formData'> & { formData: Record<string, any> }
