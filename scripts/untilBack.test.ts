// @vitest-environment node
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, test } from 'vitest'
import { untilBack } from './untilBack'

test('a call waits for an answer of the stand-in, whatever it says, unless its caller goes', async () => {
  let asked = 0
  const call = { destroyed: false }
  const server = createServer((_, answer) => {
    // The fifth question marks the caller as gone before its connection is cut.
    call.destroyed = ++asked === 5
    if (asked === 3) answer.writeHead(404).end()
    else answer.destroy()
  }).listen(0, '127.0.0.1')
  await once(server, 'listening')
  const standIn = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  // Questions 1 and 2 are cut off; the third gets a 404, which is answer enough.
  expect([await untilBack(standIn, call), asked]).toEqual([undefined, 3])
  // Question 4 is cut off, and after the fifth the loop sees that the caller has gone.
  expect([await untilBack(standIn, call), asked]).toEqual([false, 5])
  server.close()
})
