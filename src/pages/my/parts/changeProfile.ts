import { toast } from '@/runtime'
import { useUser } from '@/store/user'
import type { UserInfo } from '@/utils/replies'
import { api, request, unsuccessful, withdrawFailure } from '@/utils/request'

/** Changes the user's own record; false when it stays as it was. Without an answer, or refused a second time, the record itself tells. */
export async function changeProfile(fields: Partial<UserInfo>): Promise<boolean> {
  const user = useUser()
  const { code, msg } = (await request(api.modifyHumresBasicInfo, fields, { showToast: false }).catch(() => undefined)) ?? {}
  if (code !== 200) {
    const record = await user.recordOf().catch(() => undefined)
    const stands = record && Object.entries(fields).every(([key, value]) => record[key as keyof UserInfo] === value)
    if (!stands) {
      if (code) toast(msg || unsuccessful)
      return false
    }
    withdrawFailure()
  }
  user.SET_USERINFO(fields)
  toast('修改成功')
  return true
}
