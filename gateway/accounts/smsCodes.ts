import { randomInt } from 'node:crypto'
import { Refusal } from '../call'
import { idFrom } from '../make/chance'
import { Limit } from './limit'

const codeLife = 5 * 60_000
const proofLife = 10 * 60_000
const mostTries = 5
/** Each code takes a few guesses, so that their number bounds those, too. */
const asked = new Limit(5, 60, '获取验证码')

/** What a code is for, who asked for it and on which device: it proves nothing anywhere else. */
interface Purpose {
  job: 'password' | 'phone'
  device: string
  /** Whoever is signed in; nobody when a password is forgotten. */
  person?: string
}
const nameOf = ({ job, device, person = '' }: Purpose) => [job, device, person].join()

const sent = new Map<string, { phone: string; asker: string; code: string; until: number; tries: number }>()
const proofs = new Map<string, { value: string; until: number; use?: string }>()

/**
 * Stands in for the SMS service: the message goes to the console. A number's codes are counted together, but for those of an `asker` as
 * whom nobody else can pose.
 */
export function sendCode(purpose: Purpose, phone: string, asker = phone) {
  asked.check(asker)
  asked.count(asker)
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  sent.set(nameOf(purpose), { phone, asker, code, until: Date.now() + codeLife, tries: 0 })
  console.log(`短信 → ${phone}：验证码 ${code}，5 分钟内有效`)
}

/** Takes a code once. What it proves (an account, a number) then serves one change. */
export function checkCode(purpose: Purpose, phone: string, code: string, proves: string) {
  const name = nameOf(purpose)
  const found = sent.get(name)
  if (!found || found.phone !== phone || found.until < Date.now() || ++found.tries > mostTries)
    throw new Refusal('验证码已失效，请重新获取')
  if (found.code !== code) throw new Refusal('验证码不正确')
  sent.delete(name)
  asked.forget(found.asker)
  proofs.set(name, { value: proves, until: Date.now() + proofLife })
}

/** Whether this was proved on this device, and for no other change: the same one comes again when its answer was lost. */
export function useProof(purpose: Purpose, value: string, change: string): boolean {
  const proof = proofs.get(nameOf(purpose))
  if (proof?.value !== value || proof.until < Date.now()) return false
  proof.use ??= idFrom(change)
  return proof.use === idFrom(change)
}
