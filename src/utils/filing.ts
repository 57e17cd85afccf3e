import { guid } from './random'
import { type Reply, request } from './request'

/**
 * Sends what the user writes and files. Every try brings the same key, by which the gateway knows it for the same thing with its latest content.
 * What is sent after a success is another one, also with the same words. A page makes its own:
 *   const file = filing()
 *   const { code } = await file(api.submitInnerMessage, message)
 */
export function filing(options?: Parameters<typeof request>[2]) {
  let key = guid()
  let tries = 0
  return async (path: string, content: object): Promise<Reply> => {
    const reply = await request(path, { ...content, filingkey: key, filingtry: ++tries }, options)
    if (reply.code === 200) [key, tries] = [guid(), 0]
    return reply
  }
}
