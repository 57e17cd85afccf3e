import { Agent, type ClientRequestArgs, request } from 'node:http'
import { connect, type NetConnectOpts } from 'node:net'
import type { Duplex } from 'node:stream'

/** As long as the app waits for an answer. */
const patience = 30_000

/** The stand-in starts anew with each change of a form. Whoever calls meanwhile, as the reloaded page does, waits until it is back. */
export class WaitingAgent extends Agent {
  override createConnection(
    options: ClientRequestArgs,
    done: (fault: Error | null, socket: Duplex) => void,
    until = Date.now() + patience,
  ): undefined {
    const { host, port, socketPath } = options
    const goOn = () => done(null, connect(options as NetConnectOpts))
    // It has its port before its data: only an answer, whatever it says, tells that it is there.
    request({ host, port, socketPath, method: 'HEAD' }, answer => answer.resume() && goOn())
      .on('error', () => (Date.now() < until ? setTimeout(() => this.createConnection(options, done, until), 100) : goOn()))
      .end()
  }
}
