import { ref } from 'vue'
import { defaultNewsList } from '@/config/news'
import { useUser } from '@/store/user'
import { api, request } from '@/utils/request'

interface Latest {
  messageContent?: string
  messageNum?: number | string
  messageCreateTime?: string
}
export type NewsCategory = (typeof defaultNewsList)[number] & {
  /** The latest message, and when it came. */
  cont: string
  time: string
  /** How many are unread. */
  badge: number
}

/** The message centre's categories with what is new in them. */
export function messageCategories() {
  const user = useUser()
  const newsList = ref<NewsCategory[]>(defaultNewsList.map(category => ({ ...category, cont: '', time: '', badge: 0 })))
  const loaded = ref(false)

  /** What is shown stays until the reply. */
  async function getMessageList() {
    const { code, data } = await request<{ type: string | number; data: Latest }[]>(api.getMessageList, {}, { showLoading: false })
    if (code !== 200) return
    for (const category of newsList.value) {
      const latest = data?.find(({ type }) => String(type) === category.type)?.data
      category.cont = latest?.messageContent ?? ''
      category.time = latest?.messageCreateTime ?? ''
      category.badge = Number(latest?.messageNum) || 0
    }
    loaded.value = true
  }

  async function setMessageRead(category: NewsCategory) {
    const question = { messageType: category.type, title: category.cont, userid: user.userInfo.id, readflag: 1 }
    const { code } = await request(api.setMessageRead, question, { showLoading: false })
    if (code !== 200) return
    // Read again here: a second tap takes nothing off the count twice.
    user.lessNotices(category.badge)
    category.badge = 0
  }
  return { newsList, loaded, getMessageList, setMessageRead }
}
