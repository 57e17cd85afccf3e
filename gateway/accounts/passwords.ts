import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'
import { Limit } from './limit'

export function storedPassword(password: string, salt = randomBytes(16).toString('hex')): string {
  return `${salt}:${scryptSync(password, salt, 32).toString('hex')}`
}
function matches(password: string, stored: string): boolean {
  const [salt = '', hash = ''] = stored.split(':')
  return hash.length === 64 && timingSafeEqual(Buffer.from(hash, 'hex'), scryptSync(password, salt, 32))
}

const wrong = new Limit(10, 10, '密码错误')

/** Checks the password of a login name. After too many wrong ones it takes none for a while. */
export function isPasswordOf(loginname: string, password: string, stored = ''): boolean {
  wrong.check(loginname)
  const isRight = matches(password, stored)
  if (isRight) wrong.forget(loginname)
  else wrong.count(loginname)
  return isRight
}
/** Whoever has a new password signs in with it at once. */
export const forgetWrong = (loginname: string) => wrong.forget(loginname)
