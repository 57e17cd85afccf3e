import { computed, reactive } from 'vue'
import { loaded } from '@/components/loaded/loaded'
import { notify, onNotice, toast } from '@/runtime'
import { useUser } from '@/store/user'
import { filing } from '@/utils/filing'
import { useOnce } from '@/utils/later'
import { dataOf, isOn } from '@/utils/replies'
import { officeApi } from '@/utils/officeApi'
import { request, withdrawFailure } from '@/utils/request'
import { type Comment, type Schedule, setLike } from './schedule'

/** One schedule with its likes and comments, and what the user adds to them. */
export function useDiscussion(requestid: string) {
  const { id: userid, objname = '' } = useUser().userInfo
  const schedule = loaded(async () => dataOf(await request<Partial<Schedule>>(officeApi.getScheduleinfoDetail, { requestid })) ?? {})
  const liked = computed(() => isOn(schedule.value?.isDp))
  const likeNames = computed(() => schedule.value?.usernames?.split(',').filter(Boolean) ?? [])

  onNotice('scheduleLiked', like => {
    if (like.requestid !== requestid || !schedule.value || like.liked === liked.value) return
    // A colleague may have the same name: only one of them goes.
    const own = likeNames.value.lastIndexOf(objname)
    const names = like.liked ? [...likeNames.value, objname] : likeNames.value.filter((_, n) => n !== own)
    Object.assign(schedule.value, { isDp: Number(like.liked), usernames: names.join() })
  })

  const draft = reactive({ comment: '', reply: '', answered: undefined as Comment | undefined })

  /** How often the user has said this here. */
  const timesSaid = (words: string) =>
    (schedule.value?.scheduleDpList ?? [])
      .flatMap(({ replyList, ...comment }) => [comment, ...(replyList ?? []).map(reply => ({ ...reply, dpcontent: reply.dpremark }))])
      .filter(({ dpuser, dpcontent }) => dpuser === userid && dpcontent === words.trim()).length

  /** A comment, and an answer to each, by the ids of the answered ones. */
  const filings: Record<string, ReturnType<typeof filing>> = {}
  /** True when it stands there. After a lost answer the schedule itself tells. */
  async function post(path: string, body: object, words: string, answered = ''): Promise<boolean> {
    const before = timesSaid(words)
    const file = (filings[answered] ??= filing())
    const reply = await file(path, body).catch(() => undefined)
    if (reply) return reply.code === 200
    await schedule.load()
    if (timesSaid(words) === before) return false
    delete filings[answered]
    withdrawFailure()
    return true
  }
  async function comment() {
    if (!draft.comment.trim()) return toast('评语不能为空')
    if (!(await post(officeApi.scheduleDp, { requestid, dpcontent: draft.comment }, draft.comment))) return
    draft.comment = ''
    await schedule.load()
    notify('scheduleCommented', { requestid, dpAll: schedule.value?.scheduleDpList?.length ?? 0 })
  }
  async function reply({ id, dpuser }: Comment) {
    if (!draft.reply.trim()) return toast('请输入回复内容')
    if (!(await post(officeApi.scheduleReply, { id, dpuser, dpremark: draft.reply }, draft.reply, id))) return
    Object.assign(draft, { reply: '', answered: undefined })
    await schedule.load()
  }
  const { busy, run: say } = useOnce(() => (draft.answered ? reply(draft.answered) : comment()))

  return { schedule, liked, likeNames, draft, busy, say, like: () => setLike(requestid, !liked.value) }
}
