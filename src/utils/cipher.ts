import { ecb } from '@noble/ciphers/aes.js'
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'
import { JSEncrypt } from 'jsencrypt'
import { appConfig } from '@/config'

/** AES in ECB mode with PKCS #7 padding, in lower-case hexadecimal; the key's characters are its bytes. */
export const aesEncrypt = (text: string, key: string) => bytesToHex(ecb(utf8ToBytes(key)).encrypt(utf8ToBytes(text)))
export const aesDecrypt = (text: string, key: string) => bytesToUtf8(ecb(utf8ToBytes(key)).decrypt(hexToBytes(text)))

/** A short text under the gateway's RSA key, in Base64. Passwords and user ids travel like this. Despite its name it sets no key, and the key is public. */
export function setPrivateKey(text: string): string {
  const cipher = new JSEncrypt()
  cipher.setPublicKey(appConfig.publicKey)
  const result = cipher.encrypt(text)
  if (!result) throw new Error('the text could not be enciphered')
  return result
}
