import { type ChildProcessWithoutNullStreams as Shell, spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { type AddressInfo, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { setTimeout as pause } from 'node:timers/promises'
import { type AMQPChannel, AMQPClient } from '@cloudamqp/amqp-client'
import type { PublishedMessage } from '../../../server/broker/LocationService'
import type { TestBroker } from './TestBroker'

/** Debian's inner start script. The one on the PATH changes to the system's user, folders and ports. */
const startScript = '/usr/lib/rabbitmq/bin/rabbitmq-server'

export const isRabbitMqInstalled = existsSync(startScript)

/**
 * Starts the port mapper and the broker in the shell's own process group, and kills that group when the shell's input
 * ends. So they never outlive the test, even one that is interrupted.
 */
const runUntilInputEnds = 'epmd & { "$0"; kill -9 0; } & read -r _; kill -9 0'

const vhost = 'morvik'
const durable = { vhost, durable: true, auto_delete: false, arguments: {} }
const definitions = {
  vhosts: [{ name: vhost }],
  users: [
    { name: 'client7', password: 'visitor', tags: [] },
    { name: 'service', password: 'service', tags: [] },
  ],
  permissions: [
    { user: 'client7', vhost, configure: '^$', write: '^visits$', read: '^suggestions$' },
    { user: 'service', vhost, configure: '.*', write: '.*', read: '.*' },
  ],
  exchanges: [{ name: 'visits', type: 'fanout', ...durable }],
  queues: ['suggestions', 'events'].map(name => ({ name, ...durable })),
  bindings: [
    {
      vhost,
      source: 'visits',
      destination: 'events',
      destination_type: 'queue',
      routing_key: '',
      arguments: {},
    },
  ],
}

/** A real RabbitMQ as a child of the test, with a folder, a port mapper and ports of its own on 127.0.0.1. */
export class RabbitMq implements TestBroker {
  port = 0
  #folder?: string
  #running?: { shell: Shell; closed: Promise<unknown> }

  async start() {
    if (!isRabbitMqInstalled) throw new Error('RabbitMQ is not installed')
    if (this.#folder) return
    const folder = await mkdtemp(join(tmpdir(), 'rabbitmq-'))
    this.#folder = folder
    const [amqpPort, mapperPort, nodePort] = await freePorts(3)
    this.port ||= amqpPort
    const settings = [
      `listeners.tcp.1 = 127.0.0.1:${this.port}`,
      'distribution.listener.interface = 127.0.0.1',
      // The app has to get heartbeats all the same.
      'heartbeat = 0',
      `load_definitions = ${folder}/definitions.json`,
    ]
    await writeFile(join(folder, 'definitions.json'), JSON.stringify(definitions))
    await writeFile(join(folder, 'rabbitmq.conf'), `${settings.join('\n')}\n`)
    const env = {
      PATH: process.env.PATH,
      HOME: folder,
      LANG: 'C.UTF-8',
      ERL_EPMD_ADDRESS: '127.0.0.1',
      ERL_EPMD_PORT: String(mapperPort),
      RABBITMQ_NODENAME: 'test@localhost',
      RABBITMQ_DIST_PORT: String(nodePort),
      RABBITMQ_CONFIG_FILE: join(folder, 'rabbitmq.conf'),
      RABBITMQ_CONF_ENV_FILE: join(folder, 'rabbitmq-env.conf'),
      RABBITMQ_ENABLED_PLUGINS_FILE: join(folder, 'enabled_plugins'),
      RABBITMQ_MNESIA_BASE: join(folder, 'data'),
      RABBITMQ_LOG_BASE: join(folder, 'log'),
      // Two schedulers that don't spin leave the processors to the other tests.
      RABBITMQ_SERVER_ADDITIONAL_ERL_ARGS: '+S 2 +sbwt none -start_epmd false',
    }
    const shell = spawn('sh', ['-c', runUntilInputEnds, startScript], { cwd: folder, env, detached: true })
    this.#running = { shell, closed: once(shell, 'close') }
    await this.untilReady(shell)
  }

  async kill() {
    this.#running?.shell.stdin.destroy()
    await this.#running?.closed
    this.#running = undefined
    if (this.#folder) await rm(this.#folder, { recursive: true, maxRetries: 5 })
    this.#folder = undefined
  }

  account = () => ({
    morvikClientId: '7',
    rabbitPassword: 'visitor',
    rabbitQueueNameForConsumption: 'suggestions',
    rabbitExchangeNameForPublishing: 'visits',
  })

  takeMessages() {
    return this.asService(async channel => {
      const messages: PublishedMessage[] = []
      for (let next = await channel.basicGet('events'); next; next = await channel.basicGet('events')) {
        const { contentType, contentEncoding } = next.properties
        messages.push({ body: next.bodyToString() ?? '', contentType, contentEncoding })
      }
      return messages
    })
  }

  sendToVisitor(body: string) {
    return this.asService(async channel => {
      await channel.confirmSelect()
      await channel.basicPublish('', 'suggestions', body)
    })
  }

  private async untilReady(shell: Shell) {
    const output = Promise.all([text(shell.stdout), text(shell.stderr)])
    const isReady = () => this.takeMessages().then(Boolean, () => false)
    while (!(await isReady())) {
      if (shell.signalCode) throw new Error(`RabbitMQ has not started:\n${(await output).join('')}`)
      await pause(200)
    }
  }

  private async asService<T>(work: (channel: AMQPChannel) => Promise<T>) {
    const client = await new AMQPClient(`amqp://service:service@127.0.0.1:${this.port}/${vhost}`).connect()
    try {
      return await work(await client.channel())
    } finally {
      await client.close()
    }
  }
}

async function freePorts(count: number) {
  const probes = Array.from({ length: count }, () => createServer().listen(0, '127.0.0.1'))
  await Promise.all(probes.map(probe => once(probe, 'listening')))
  const ports = probes.map(probe => (probe.address() as AddressInfo).port)
  await Promise.all(probes.map(probe => once(probe.close(), 'close')))
  return ports
}
