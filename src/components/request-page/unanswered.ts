import { ref } from 'vue'
import { storage } from '@/runtime/storage'
import { useUser } from '@/store/user'
import { type Reply, RequestFailed } from '@/utils/request'

const day = 24 * 60 * 60_000

/**
 * Whether something that the user sent from this kind of page got no answer, and may have been taken all the same.
 * He is still told when he has left the page, or loaded it anew, and is about to write the same again: nothing else would keep it from standing twice.
 */
export function useUnanswered(route: string) {
  const name = `${useUser().userInfo.id} ${route}`
  const stored = storage.get<Record<string, number>>('unanswered') ?? {}
  const isUnanswered = ref(Date.now() - (stored[name] ?? 0) < day)

  function note(isSent: boolean) {
    const { [name]: _, ...others } = storage.get<Record<string, number>>('unanswered') ?? {}
    storage.set('unanswered', isSent ? { ...others, [name]: Date.now() } : others)
  }
  function settle(unanswered: boolean) {
    isUnanswered.value = unanswered
    note(unanswered)
  }

  async function during(sending: Promise<Reply>): Promise<Reply> {
    const before = isUnanswered.value
    // The app may be closed before the answer comes.
    note(true)
    try {
      const reply = await sending
      settle(before && reply.code !== 200)
      return reply
    } catch (failure) {
      const refused = failure instanceof RequestFailed && failure.status === 401
      settle(before || !refused)
      throw failure
    }
  }
  return { isUnanswered, during, forget: () => settle(false) }
}
