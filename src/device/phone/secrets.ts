import { KeychainAccess, SecureStorage } from '@aparajita/capacitor-secure-storage'
import { storage } from '@/runtime/storage'
import type { Credential, Device } from '../types'

export const secret: Device['secret'] = {
  get: async key => (await SecureStorage.getItem(key)) ?? undefined,
  set: (key, value) => (value ? SecureStorage.setItem(key, value) : SecureStorage.removeItem(key)),
}

const known: Record<Credential, string> = { token: '', deviceId: '', fingerId: '' }
let writing = Promise.resolve()

/** Every call reads them, so they stand in memory too. A phone that can't keep them asks for the password at the next start. */
export const credentials: Device['credentials'] = {
  get: name => known[name],
  set(name, value) {
    known[name] = value
    writing = writing.then(() => secret.set(name, value)).catch(() => {})
  },
}
/** Ends when the secure storage holds what memory does. */
export const credentialsStored = () => writing

export async function connectSecrets(): Promise<void> {
  // Secrets stay on this phone, and out of what is copied to the next one.
  await SecureStorage.setDefaultKeychainAccess(KeychainAccess.whenUnlockedThisDeviceOnly)
  const names = Object.keys(known) as Credential[]
  // Earlier versions kept them in the clear.
  storage.remove(...names)
  if (storage.get('installed')) {
    await Promise.all(names.map(async name => (known[name] = (await secret.get(name).catch(() => '')) ?? '')))
    return
  }
  // The keychain of iOS outlives the app: whoever installs it anew is not signed in.
  for (const name of names) credentials.set(name, '')
  await writing
  storage.set('installed', true)
}
