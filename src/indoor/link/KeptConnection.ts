import type { AMQPChannel } from '@cloudamqp/amqp-client/amqp-channel'
import { type ConnectivityState, platform } from '../../platform/platform'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import type { BrokerClient, BrokerLogin } from './BrokerClient'

const openingLimitMs = 10_000
const closingLimitMs = 5_000
const firstPauseMs = 1_000
const longestPauseMs = 60_000

/** What a connection is for. */
interface Purpose {
  /** Names the connection in reports of failures. */
  name: string
  /** Makes a new channel ready for use, each time that the connection opens. */
  prepare(channel: AMQPChannel, client: BrokerClient): Promise<unknown>
  /** The last step on the channel before it is closed. */
  finish?(channel: AMQPChannel): Promise<unknown>
}

/**
 * A connection to the broker, with one channel, that is opened again whenever it is lost, until `close`. Each visit
 * has its own, so a close that takes long can't hit the next visit's.
 */
export class KeptConnection {
  /** False from the call of `close` on. */
  #isWanted = true
  readonly #login: BrokerLogin
  readonly #purpose: Purpose
  /** Ends when the first attempt has opened the connection or has failed; offline, at once. */
  readonly #firstAttempt: Promise<void>
  #endAttempt = () => {}
  readonly #running: Promise<void>
  #mayOpen = true
  #client?: BrokerClient
  #channel?: AMQPChannel
  #network?: ConnectivityState
  #pauseMs = firstPauseMs
  #endPause = () => {}
  readonly #unfinished = new Set<Promise<unknown>>()
  #closing?: Promise<void>

  /** Opens once the connection that it follows has closed, so that the broker gets their messages in order. */
  constructor(login: BrokerLogin, purpose: Purpose, previous?: KeptConnection) {
    this.#login = login
    this.#purpose = purpose
    this.#firstAttempt = new Promise(resolve => {
      this.#endAttempt = resolve
    })
    this.#running = this.keepOpen(previous?.close())
    inBackground(purpose.name, this.#running)
  }

  get isOpen() {
    return this.#isWanted && this.#channel !== undefined
  }

  /**
   * Does work on the channel, once the first attempt to open it has ended. Rejects when the channel isn't open then,
   * or is lost meanwhile. Work that has been asked for comes before the close.
   */
  async use(work: (channel: AMQPChannel) => Promise<unknown>) {
    if (!this.#isWanted) throw new Error('The connection has been closed')
    const done = this.#firstAttempt.then(() => {
      if (!this.#channel) throw new Error('The connection is not open')
      return work(this.#channel)
    })
    this.#unfinished.add(done)
    await done.finally(() => this.#unfinished.delete(done))
  }

  /** Never rejects, and ends within a few seconds whatever the broker does. */
  close() {
    this.#isWanted = false
    this.#closing ??= this.closeInTime()
    return this.#closing
  }

  /** Ends the connection without waiting for the broker. Unfinished work is rejected. */
  abort() {
    this.#isWanted = false
    this.#mayOpen = false
    this.#client?.end(new Error('The connection was given up'))
    this.#endAttempt()
    this.#endPause()
  }

  private async closeInTime() {
    const deadline = setTimeout(() => this.abort(), closingLimitMs)
    await Promise.allSettled(this.#unfinished)
    const client = this.#client
    const channel = this.#channel
    // A failed close is ignored: the broker cleans up when the connection ends.
    if (client && channel) await client.whileOpen(this.sayGoodbye(client, channel)).catch(() => {})
    clearTimeout(deadline)
    this.abort()
    await Promise.allSettled([this.#running])
  }

  private async sayGoodbye(client: BrokerClient, channel: AMQPChannel) {
    await this.#purpose.finish?.(channel)
    await channel.close('Normal shutdown', 200)
    await client.close('Normal shutdown', 200)
  }

  private async keepOpen(previousClosed?: Promise<void>) {
    const stopWatching = platform.connectivity.subscribe(network => this.followNetwork(network))
    try {
      const network = await platform.connectivity.state()
      this.#network ??= network
      if (this.#network === 'none') this.#endAttempt()
      await previousClosed
      while (this.#mayOpen) {
        const tried: ConnectivityState = this.#network
        if (tried !== 'none') await this.openUntilLost()
        this.#endAttempt()
        if (!this.#isWanted) break
        if (this.#network === tried) await this.pause()
      }
    } finally {
      this.#endAttempt()
      stopWatching()
    }
  }

  private async openUntilLost() {
    // Loaded here, since the home imports this file and the AMQP library would slow the app's start.
    const code = await import('./BrokerClient').catch(failure => reportFailure(this.#purpose.name, failure))
    if (!code || !this.#mayOpen) return
    const client = new code.BrokerClient(this.#login)
    this.#client = client
    const began = Date.now()
    const deadline = setTimeout(() => client.end(new Error('The broker does not answer')), openingLimitMs)
    try {
      await client.connect()
      const channel = await client.whileOpen(client.channel())
      await client.whileOpen(this.#purpose.prepare(channel, client))
      this.#channel = channel
    } catch (failure) {
      client.end(failure as Error)
    }
    clearTimeout(deadline)
    this.#endAttempt()

    const reason = await client.ended
    this.#channel = undefined
    if (this.#isWanted && this.#network !== 'none') reportFailure(this.#purpose.name, reason)
    // A broker that accepts the login and drops it at once gets growing pauses too.
    if (Date.now() - began > longestPauseMs) this.#pauseMs = firstPauseMs
  }

  /** The pause before the next attempt. A change of network ends it early; offline, nothing else does. */
  private async pause() {
    let timer: ReturnType<typeof setTimeout> | undefined
    await new Promise<void>(resolve => {
      this.#endPause = resolve
      if (this.#network !== 'none') timer = setTimeout(resolve, this.#pauseMs)
      this.#pauseMs = Math.min(this.#pauseMs * 2, longestPauseMs)
    })
    clearTimeout(timer)
  }

  /** A socket doesn't outlive the network that it was opened on, and would take long to notice. */
  private followNetwork(network: ConnectivityState) {
    if (network === this.#network) return
    this.#network = network
    this.#channel = undefined
    this.#client?.end(new Error('The network has changed'))
    this.#pauseMs = firstPauseMs
    this.#endPause()
  }
}
