import { reactive } from 'vue'
import { toast } from '@/runtime'
import { confirmSync } from '@/utils/common'
import { identified } from '@/utils/people'
import type { Contact } from '@/utils/replies'
import { api, request } from '@/utils/request'

export interface ForwardGroup {
  id: string
  groupname: string
  showGroup?: boolean
  /** The members, once they were loaded. */
  childList?: Contact[]
}
type Member = Contact & { userid: string; headimg: string }

/** The named lists of colleagues to whom the user forwards requests. */
export function useForwardGroups() {
  const groups = reactive({
    list: [] as ForwardGroup[],
    status: 'loading' as 'loading' | 'ready' | 'failed',

    async getForwardGroup() {
      const reply = await request<ForwardGroup[]>(api.getMyForwardsThePacket, {}, { showLoading: false }).catch(() => undefined)
      const done = reply?.code === 200
      groups.status = done ? 'ready' : 'failed'
      if (done) groups.list = reply.data ?? []
    },

    /** Shows or hides a group's members. */
    async toggle(group: ForwardGroup) {
      group.showGroup = !group.showGroup
      if (!group.showGroup || group.childList) return
      const { code, data } = await request<{ dataList: { list: Member[] | null }[] | null }>(api.getMyForwardsThePacketDetail, {
        groupid: group.id,
      })
      if (code !== 200) return
      const members = (data?.dataList ?? []).flatMap(({ list }) => list ?? [])
      group.childList = identified(members.map(({ userid, headimg, ...one }) => ({ ...one, id: userid, imgUrl: headimg })))
    },

    async remove({ id }: ForwardGroup) {
      if (!(await confirmSync('删除后不可恢复，确定要删除该组吗？'))) return
      const { code } = await request(api.deleteMyForwardsThePacketDetail, { groupid: id })
      if (code !== 200) return
      toast('删除成功')
      groups.list = groups.list.filter(group => group.id !== id)
    },
  })
  return groups
}
