// @vitest-environment node
import { once } from 'node:events'
import { rmSync } from 'node:fs'
import { createServer, request } from 'node:http'
import { tmpdir } from 'node:os'
import { text } from 'node:stream/consumers'
import { expect, test } from 'vitest'
import { WaitingAgent } from './waitingAgent'

test('a call waits while there is no server, and while there is one that ends without an answer', async () => {
  const socketPath = `${tmpdir()}/workbench-${process.pid}.sock`
  // A socket file left behind at this path would make `listen` fail.
  rmSync(socketPath, { force: true })
  const reply = new Promise<string>((resolve, reject) =>
    request({ socketPath, method: 'POST', agent: new WaitingAgent() }, answer => resolve(text(answer)))
      .on('error', reject)
      .end('saved'),
  )
  // Longer than the agent's pause of 100 ms, so it has failed at least once before a server is
  // there.
  await new Promise(resolve => setTimeout(resolve, 150))
  const ending = createServer((_, answer) => void answer.destroy()).listen(socketPath)
  await once(ending, 'request')
  // The path has to be free again before the second server can listen on it.
  await new Promise(resolve => ending.close(resolve))
  // Sends the body back, so the reply proves that the body outlasted the wait.
  const server = createServer((call, answer) => void call.pipe(answer)).listen(socketPath)
  expect(await reply).toBe('saved')
  server.close()
})
