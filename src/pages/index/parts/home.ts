import { reactive, ref } from 'vue'
import type { Article } from '@/components/InformationItem.vue'
import { noticeModules } from '@/config/tools'
import { device } from '@/device'
import { onAppShow, onNotice, onPullDownRefresh, onShow, reLaunch, storage } from '@/runtime'
import { useApp } from '@/store/app'
import { useUser } from '@/store/user'
import { judgeUpdate } from '@/utils/checkUpdate'
import { errorReq } from '@/utils/errorReq'
import { useOnce } from '@/utils/later'
import { api, request } from '@/utils/request'
import { loadCommonTools } from './commonTools'

const background = { showLoading: false, quiet: true }
const minutes = 60_000

/** The numbers on the tools, by their keys. */
function useBadges() {
  const badges = reactive<Record<string, number>>({ waitHandle: Number(storage.get('waitHandleBadge')) || 0 })

  let latest = 0
  async function countTodo() {
    const mine = ++latest
    const { code, data } = await request(api.countApprovalTodo, {}, background)
    if (code !== 200 || mine !== latest) return
    storage.set('waitHandleBadge', data)
    badges.waitHandle = Number(data) || 0
  }
  async function countTools() {
    const { code, data } = await request(api.countAppTodoInfo, { queryType: '0' }, background)
    if (code === 200) for (const { keyname, cnt } of data ?? []) badges[keyname] = Number(cnt) || 0
  }
  const report = (fault: Error) => errorReq(fault.message, 'getCountAppTodoNum执行catch')
  return { badges, countTodo, countAll: () => Promise.allSettled([countTodo(), countTools().catch(report)]) }
}

/** What the home page shows, and when it asks for it again. */
export function useHome() {
  const user = useUser()
  const { badges, countTodo, countAll } = useBadges()
  /** Nothing until the gateway tells. */
  const noticeList = ref<Article[]>()
  /** The gateway has told the user's tools. */
  const toolsKnown = ref(false)
  const toolsFailed = ref(false)
  /** It has answered at all: from then on the page polls. */
  let isLoad = false

  async function loadNotices() {
    const question = { id: noticeModules, current: 1, size: 7 }
    const reply = await request<Article[]>(api.getNewsOneMonthByModuleid, question, background).catch(() => undefined)
    if (reply?.code === 200) noticeList.value = reply.data ?? []
    // Without any to show, the next look at the page asks again.
    else if (!noticeList.value) storage.remove('refreshIndexInfoTime')
  }

  const polls = {
    todoCountTime: { every: 3, run: countAll },
    getNotifyTime: { every: 3, run: user.getNotifyNum },
    refreshIndexInfoTime: { every: 60, run: loadNotices },
  }
  type Stamp = keyof typeof polls
  const stamp = (...keys: Stamp[]) => keys.forEach(key => storage.set(key, Date.now()))

  const { run: loadTools } = useOnce(async () => {
    toolsFailed.value = false
    const tools = await loadCommonTools().catch(fault => {
      toolsFailed.value = true
      throw fault
    })
    isLoad = true
    toolsKnown.value = !!tools
    toolsFailed.value = !tools
    if (!tools?.length) return
    stamp('todoCountTime', 'getNotifyTime')
    void countAll()
  })

  /** Asks again for what is older than it may be. */
  function poll() {
    for (const [key, { every, run }] of Object.entries(polls)) {
      // A phone that has set its clock back since would wait until then.
      if (Math.abs(Date.now() - Number(storage.get(key) ?? 0)) <= every * minutes) continue
      stamp(key as Stamp)
      void run()
    }
    judgeUpdate(200)
  }

  async function initialRefresh() {
    stamp('refreshIndexInfoTime')
    const environment = async () => storage.set('env', (await useApp().getGlobalConfig()).appactive ?? '')
    await Promise.allSettled([environment(), loadNotices(), user.getNotifyNum()])
  }

  const shown = { badges, noticeList, toolsKnown, toolsFailed, loadTools }
  if (!device.credentials.get('token')) {
    void reLaunch('/pages/login/login')
    return shown
  }
  void initialRefresh()
  function refresh() {
    if (isLoad) poll()
    if (!toolsKnown.value) void loadTools()
  }
  onShow(refresh)
  // The phone may have been put away for hours with this page open, and the session may have ended: then the page waits for its user.
  onAppShow(() => user.token && refresh())
  onPullDownRefresh(() => {
    void initialRefresh()
    void (toolsKnown.value ? countAll() : loadTools())
  })
  onNotice('refreshFlowCount', countTodo)
  onNotice('flowSubSuccess', countTodo)
  return shown
}
