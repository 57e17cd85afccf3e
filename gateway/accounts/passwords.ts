import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'

export function storedPassword(password: string, salt = randomBytes(16).toString('hex')): string {
  return `${salt}:${scryptSync(password, salt, 32).toString('hex')}`
}
export function checkPassword(password: string, stored: string): boolean {
  const [salt = '', hash = ''] = stored.split(':')
  return hash.length === 64 && timingSafeEqual(Buffer.from(hash, 'hex'), scryptSync(password, salt, 32))
}
