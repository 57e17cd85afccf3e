import { paginator } from '@/components/paged-list/paginator'
import { onNotice } from '@/runtime'
import { useUser } from '@/store/user'
import { rowsOf } from '@/utils/replies'
import { officeApi } from '@/utils/officeApi'
import { request } from '@/utils/request'
import type { ScheduleRow } from './schedule'

const kinds = [
  { type: 'department', text: '部门日程', icon: 'people' },
  { type: 'followed', text: '我的关注', icon: 'star' },
  { type: 'mine', text: '我的日程', icon: 'person' },
] as const

/** Servers write these as texts, too. */
const numbers = ['canOperate', 'thumbsMe', 'thumbsAll', 'dpMe', 'dpAll'] as const
const readRow = (row: ScheduleRow): ScheduleRow => ({
  ...row,
  ...Object.fromEntries(numbers.map(key => [key, Number(row[key] ?? 0)])),
})

/** The lists of schedules, kept in step with what the user does on other pages. */
export function useScheduleTabs() {
  let keyword = ''
  const tabs = kinds.map(kind => ({
    ...kind,
    headPic: kind.type === 'mine' ? useUser().userInfo.headerUrl : undefined,
    list: paginator<ScheduleRow>(
      async (current, size) =>
        rowsOf<ScheduleRow>(
          await request(officeApi.getScheduleinfoList, { type: kind.type, keyword, current, size }, { showLoading: false }),
        ).map(readRow),
      { key: ({ id }) => id },
    ),
  }))

  function search(word: string) {
    keyword = word
    for (const { list } of tabs) void list.reset()
  }

  const rowsWith = (requestid: string) => tabs.flatMap(({ list }) => list.rows.filter(({ id }) => id === requestid))
  onNotice('scheduleLiked', ({ requestid, liked }) => {
    for (const row of rowsWith(requestid))
      if (!!row.thumbsMe !== liked)
        Object.assign(row, { thumbsMe: Number(liked), thumbsAll: row.thumbsAll + (liked ? 1 : -1), ClickStatus: true })
  })
  onNotice('scheduleCommented', ({ requestid, dpAll }) => {
    for (const row of rowsWith(requestid)) Object.assign(row, { dpMe: 1, dpAll })
  })
  onNotice('scheduleSaved', () => tabs.forEach(({ list }) => void list.refresh()))
  return { tabs, search }
}
