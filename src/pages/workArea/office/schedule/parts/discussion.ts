import { computed, reactive } from 'vue'
import { loaded } from '@/components/loaded/loaded'
import { dataOf } from '@/components/paged-list/paginator'
import { notify, onNotice, toast } from '@/runtime'
import { useUser } from '@/store/user'
import { useOnce } from '@/utils/later'
import { officeApi } from '@/utils/officeApi'
import { request } from '@/utils/request'
import { type Comment, type Schedule, send, setLike } from './schedule'

/** One schedule with its likes and comments, and what the user adds to them. */
export function useDiscussion(requestid: string) {
  const { objname = '' } = useUser().userInfo
  const schedule = loaded(async () => dataOf(await request<Partial<Schedule>>(officeApi.getScheduleinfoDetail, { requestid })) ?? {})
  const liked = computed(() => !!Number(schedule.value?.isDp))
  const likeNames = computed(() => schedule.value?.usernames?.split(',').filter(Boolean) ?? [])

  onNotice('scheduleLiked', like => {
    if (like.requestid !== requestid || !schedule.value || like.liked === liked.value) return
    // A colleague may have the same name: only one of them goes.
    const own = likeNames.value.lastIndexOf(objname)
    const names = like.liked ? [...likeNames.value, objname] : likeNames.value.filter((_, n) => n !== own)
    Object.assign(schedule.value, { isDp: Number(like.liked), usernames: names.join() })
  })

  const draft = reactive({ comment: '', reply: '', answered: undefined as Comment | undefined })

  async function comment() {
    if (!draft.comment.trim()) return toast('评语不能为空')
    if (!(await send(officeApi.scheduleDp, { requestid, dpcontent: draft.comment }))) return
    draft.comment = ''
    await schedule.load()
    notify('scheduleCommented', { requestid, dpAll: schedule.value?.scheduleDpList?.length ?? 0 })
  }
  async function reply({ id, dpuser }: Comment) {
    if (!draft.reply.trim()) return toast('请输入回复内容')
    if (!(await send(officeApi.scheduleReply, { id, dpuser, dpremark: draft.reply }))) return
    Object.assign(draft, { reply: '', answered: undefined })
    await schedule.load()
  }
  const { busy, run: say } = useOnce(() => (draft.answered ? reply(draft.answered) : comment()))

  return { schedule, liked, likeNames, draft, busy, say, like: () => setLike(requestid, !liked.value) }
}
