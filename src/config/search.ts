import type { IconName } from './icons'

interface SearchType {
  /** What is searched. */
  name: string
  /** The page that asked gets the word and searches itself; otherwise the server does. */
  searchEnterBack?: boolean
  icon?: IconName
}

export const searchTypeCfg: Record<string, SearchType> = {
  common: { name: '', searchEnterBack: true },
  flow: { name: '流程', searchEnterBack: true },
  information: { name: '资讯', searchEnterBack: true },
  todayCheck: { name: '今日巡检', searchEnterBack: true },
  app: { name: '应用', icon: 'grid' },
  notice: { name: '通知公告', icon: 'megaphone' },
  contacts: { name: '联系人', icon: 'people' },
}
