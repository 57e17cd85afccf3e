import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'
import { Refusal } from '../call'

export function storedPassword(password: string, salt = randomBytes(16).toString('hex')): string {
  return `${salt}:${scryptSync(password, salt, 32).toString('hex')}`
}
function matches(password: string, stored: string): boolean {
  const [salt = '', hash = ''] = stored.split(':')
  return hash.length === 64 && timingSafeEqual(Buffer.from(hash, 'hex'), scryptSync(password, salt, 32))
}

const mostWrong = 10
const pause = 10 * 60_000
const wrong = new Map<string, { times: number; until: number }>()

/** Checks the password of a login name. After too many wrong ones it takes none for a while, so that nobody can try them all. */
export function isPasswordOf(loginname: string, password: string, stored = ''): boolean {
  for (const [name, { until }] of wrong) if (until < Date.now()) wrong.delete(name)
  const { times } = wrong.get(loginname) ?? { times: 0 }
  if (times >= mostWrong) throw new Refusal('密码错误次数过多，请10分钟后再试')
  if (matches(password, stored)) return wrong.delete(loginname) || true
  wrong.set(loginname, { times: times + 1, until: Date.now() + pause })
  return false
}
/** Whoever has a new password signs in with it at once. */
export const forgetWrong = (loginname: string) => void wrong.delete(loginname)
