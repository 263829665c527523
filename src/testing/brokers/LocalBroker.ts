import { brokerAccountOf } from '../../../server/Accounts'
import { serveBrokerOverTcp } from '../../../server/broker/listen'
import { server } from '../server'
import type { TestBroker } from './TestBroker'

const guest = () => server.state.accounts.find('guest')!

/** The broker of the local server. */
export class LocalBroker implements TestBroker {
  port = 0
  #running?: Awaited<ReturnType<typeof serveBrokerOverTcp>>

  async start() {
    this.#running ??= await serveBrokerOverTcp(this.port, server.state)
    this.port = this.#running.port
  }

  async kill() {
    await this.#running?.close()
    this.#running = undefined
  }

  account = () => brokerAccountOf(guest())
  takeMessages = async () => server.state.locationService.messages.splice(0)
  sendToVisitor = async (text: string) => server.state.locationService.send(guest(), text)
}
