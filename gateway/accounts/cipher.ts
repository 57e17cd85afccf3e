import { constants, createCipheriv, createDecipheriv, privateDecrypt, randomBytes } from 'node:crypto'

export const newId = () => randomBytes(16).toString('hex')

export function encipher(text: string, key: string): string {
  const cipher = createCipheriv('aes-256-ecb', key, null)
  return cipher.update(text, 'utf8', 'hex') + cipher.final('hex')
}
export function decipher(text: string, key: string): string {
  const cipher = createDecipheriv('aes-256-ecb', key, null)
  return cipher.update(text, 'hex', 'utf8') + cipher.final('utf8')
}

/** A token that only holders of the key can make or read. */
export const makeToken = (content: object, key: string) => encipher(JSON.stringify(content), key)
/** What a token holds; nothing when it was not made with this key. */
export function readToken(text: string, key: string): Record<string, any> {
  try {
    return JSON.parse(decipher(text, key))
  } catch {
    return {}
  }
}

/** Reads what the app enciphered with the public key. Node refuses the padding of PKCS #1 v1.5, so it is taken off here. */
export function readSecret(text: string, key: string): string {
  const block = privateDecrypt({ key, padding: constants.RSA_NO_PADDING }, Buffer.from(text, 'base64'))
  const end = block.indexOf(0, 2)
  if (block[0] !== 0 || block[1] !== 2 || end < 10) throw new Error('not enciphered for this key')
  return block.subarray(end + 1).toString()
}
