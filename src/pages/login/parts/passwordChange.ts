import { forAsker, isOnTop, reLaunch, toast, usePage } from '@/runtime'
import { decisionsEnd, signOut } from '@/store/session'
import { type Account, useUser } from '@/store/user'
import { call } from '@/utils/call'
import { wait } from '@/utils/later'
import { api, request, withdrawFailure } from '@/utils/request'
import { deviceIdOf, passwordAccess, tokenCall, tokenOptions } from './signIn'

/** Whether an account has this password. The session that tells so is ended at once. */
async function isPassword(account: Account): Promise<boolean> {
  const deviceId = deviceIdOf(account.username)
  const options = { ...tokenOptions(deviceId), quiet: true }
  const reply = await request<{ token?: string }>(tokenCall, passwordAccess(account, deviceId), options).catch(() => undefined)
  const token = reply?.code === 200 && reply.data?.token
  if (token) void call(api.logout, { forgetDevice: true }, { token, deviceId }).catch(() => {})
  return !!token
}

/** Has a page change a password, with which its user then signs in anew. */
export function usePasswordChange(readingTime: number) {
  const page = usePage()
  let isUnsure = false
  return async (path: string, body: object, account: Account): Promise<void> => {
    // The gateway ends the session with the old password.
    if (!(await decisionsEnd())) return
    const reply = await request<string>(path, body).catch(() => undefined)
    isUnsure ||= !reply
    if (reply?.code !== 200) {
      // Without an answer the new password itself tells whether it holds.
      if (!isUnsure || !(await isPassword(account))) return
      withdrawFailure()
    }
    toast('密码重置成功，请重新登录')
    const user = useUser()
    await user.SET_ACCOUNTINFO({ username: reply?.data ?? account.username, password: '' })
    // Whoever has gone on elsewhere does so when the gateway asks him to: he may be writing something.
    if (!isOnTop(page)) return
    if (user.token) void signOut()
    await forAsker(wait(readingTime))
    await reLaunch('/pages/login/login')
  }
}
