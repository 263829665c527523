import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { JsonObject } from '../../models/readings'
import { platform } from '../../platform/platform'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { brokerAccount, wasLastLoginPrivate } from '../../storage/session'
import { KeptConnection } from './KeptConnection'
import { offlineTwin, type VisitMessage } from './messages'
import { storeSuggestions } from './storeSuggestions'

/** The exchange and the queue are the service's: the app only makes sure that they exist. */
const passive = { passive: true, durable: false, autoDelete: false, exclusive: false }
const jsonProperties = { contentType: 'application/json', contentEncoding: 'UTF-8' }

/** Nothing is sent in private access. The last login decides, so that an event after the logout stays unsent too. */
const isPublic = () => !wasLastLoginPrivate()

/**
 * The link to the location service's broker: a publisher for the events of a visit, and a consumer for the
 * suggestions that come back. Operations take effect in the order of their calls, and only the resender waits for
 * the broker.
 */
export class MorvikRabbit {
  private static instance?: MorvikRabbit
  /** From the publisher's setup to its close, whether or not the broker can be reached. */
  isVisitOn = false
  #publisher?: KeptConnection
  #consumer?: KeptConnection
  #exchangeName = ''

  static getInstance() {
    MorvikRabbit.instance ??= new MorvikRabbit()
    return MorvikRabbit.instance
  }

  /** For tests, which start the app anew. */
  static reset() {
    const { instance } = MorvikRabbit
    if (!instance) return
    instance.#publisher?.abort()
    instance.#consumer?.abort()
    MorvikRabbit.instance = undefined
  }

  get isPublisherOpen() {
    return isPublic() && (this.#publisher?.isOpen ?? false)
  }

  setupConsumerClientConnection() {
    const login = brokerLogin()
    const queueName = brokerAccount.rabbitQueueNameForConsumption
    if (!login || !queueName) return
    this.#consumer = new KeptConnection(
      login,
      {
        name: 'Listening for suggestions',
        async prepare(channel, client) {
          await channel.queueDeclare(queueName, passive)
          const consumer = await channel.basicConsume(queueName, { noAck: true }, message =>
            inBackground('Storing suggestions', storeSuggestions(message.bodyToString() ?? '')),
          )
          // The broker cancels a consumer whose queue is deleted, and leaves the connection open.
          consumer.wait().catch(failure => client.end(failure))
        },
        finish: channel => Promise.all([...channel.consumers.values()].map(consumer => consumer.cancel())),
      },
      this.#consumer,
    )
  }

  /** The first message waits for the publisher to open. It is queued when that fails, and at once when offline. */
  setupPublishClientConnection(firstMessage: VisitMessage | null) {
    if (!isPublic()) return
    this.isVisitOn = true
    this.openPublisher()
    if (firstMessage) this.sendOrQueue(firstMessage)
  }

  /**
   * Ends when the message is on its way or in the queue; the broker's answer is not waited for. Online and outside a
   * visit, the message is dropped.
   */
  async publish(message: VisitMessage) {
    if (this.isPublisherOpen) return this.sendOrQueue(message)
    if (!isPublic()) return
    if (this.isVisitOn || (await platform.connectivity.state()) === 'none') await queue(message)
  }

  /** Publishes a row of the queue as it is, and deletes the row once the broker has confirmed it. */
  async publishQueued(message: JsonObject, rowId: number) {
    if (await this.send(message)) await SQLiteProvider.db.deleteSentOfflineData(rowId)
  }

  async closeConsumerQueue() {
    await this.#consumer?.close()
  }

  /** What has been published leaves first. What the broker doesn't confirm in time is queued. */
  async closePublisherChannel() {
    this.isVisitOn = false
    await this.#publisher?.close()
  }

  private openPublisher() {
    const name = 'The link to the location service'
    const login = brokerLogin()
    const exchangeName = brokerAccount.rabbitExchangeNameForPublishing
    if (!login || !exchangeName) return reportFailure(name, new Error('The session has no broker account'))
    this.#exchangeName = exchangeName
    this.#publisher = new KeptConnection(
      login,
      {
        name,
        async prepare(channel) {
          await channel.exchangeDeclare(exchangeName, 'fanout', passive)
          await channel.confirmSelect()
        },
      },
      this.#publisher,
    )
  }

  private sendOrQueue(message: VisitMessage) {
    const sent = this.send(message).then(isConfirmed => (isConfirmed ? undefined : queue(message)))
    inBackground('Queueing an event', sent)
  }

  /** Answers whether the broker has confirmed the message. The connection reports its failures itself. */
  private async send(message: JsonObject) {
    if (!this.#publisher) return false
    const exchangeName = this.#exchangeName
    const body = JSON.stringify(message)
    return this.#publisher
      .use(channel => channel.basicPublish(exchangeName, '', body, jsonProperties))
      .then(
        () => true,
        () => false,
      )
  }
}

const queue = (message: VisitMessage) => SQLiteProvider.db.createOfflineData(offlineTwin(message))

/** Null in private access, and without a session. */
function brokerLogin() {
  const { morvikClientId, rabbitPassword } = brokerAccount
  if (!isPublic() || morvikClientId === null || rabbitPassword === null) return null
  return { username: `client${morvikClientId}`, password: rabbitPassword }
}
