import { once } from 'node:events'
import { mkdirSync, writeFileSync } from 'node:fs'
import { connect, type Socket } from 'node:net'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { Server } from '../app'
import type { Bridge, Plugin } from './Bridge'

/** The content server's address in the build that the journeys run. */
const contentServer = 'https://content.example'

interface Request {
  url: string
  method?: string
  headers?: Record<string, string>
  data?: string
}

/** The way from the phone to the local content server and its broker, and the plugins that take it. */
export class PlayedNetwork {
  isConnected = true
  /** The addresses that were asked for, also in vain. */
  readonly asked: string[] = []
  /** The addresses of those requests that went through the file transfer plugin. */
  readonly transferred: string[] = []
  /** Ends the wait of each request that `hold` keeps back. */
  readonly #held: (() => void)[] = []
  #heldAddresses?: RegExp
  readonly #sockets = new Map<string, Socket>()
  readonly #bridge: Bridge
  readonly #server: Server

  constructor(bridge: Bridge, server: Server) {
    this.#bridge = bridge
    this.#server = server
  }

  get status() {
    return { connected: this.isConnected, connectionType: this.isConnected ? 'wifi' : 'none' }
  }

  get heldRequests() {
    return this.#held.length
  }

  /** From now on requests get no answer until `release`: all of them, or those of these addresses. */
  hold(addresses = /./) {
    this.#heldAddresses = addresses
  }

  release() {
    this.#heldAddresses = undefined
    for (const goOn of this.#held.splice(0)) goOn()
  }

  closeSockets() {
    for (const socket of this.#sockets.values()) socket.destroy()
  }

  /** Replies come whole, as they do on iOS. */
  async fetch({ url, method, headers, data }: Request) {
    this.asked.push(url)
    if (this.#heldAddresses?.test(url)) await new Promise<void>(goOn => this.#held.push(goOn))
    if (!this.isConnected || !url.startsWith(`${contentServer}/`)) throw new Error('Unable to resolve host')
    const reply = await fetch(url.replace(contentServer, this.#server.url), { method, headers, body: data })
    const body = Buffer.from(await reply.arrayBuffer())
    return { status: reply.status, headers: Object.fromEntries(reply.headers), body }
  }

  readonly plugins = {
    Network: { getStatus: () => this.status },

    // Capacitor sends only requests with a body this way; the others go through the web view's server.
    CapacitorHttp: {
      request: async (request: Request) => {
        const { status, headers, body } = await this.fetch(request)
        const isJson = headers['content-type']?.startsWith('application/json')
        return { status, headers, url: request.url, data: isJson ? JSON.parse(`${body}`) : `${body}` }
      },
    },

    FileTransfer: {
      downloadFile: async ({ url, headers, path }: Request & { path: string }) => {
        this.transferred.push(url)
        const { status, body } = await this.fetch({ url, headers })
        if (status >= 300) throw new Error('HTTP error', { cause: { httpStatus: status } })
        const file = fileURLToPath(path)
        mkdirSync(dirname(file), { recursive: true })
        writeFileSync(file, body)
        await this.#bridge.notify('FileTransfer.progress', {
          url,
          bytes: body.length,
          contentLength: body.length,
        })
        return { path }
      },
    },
  } satisfies Record<string, Plugin>

  /** The TCP methods of the app's own plugin. */
  readonly tcp: Plugin = {
    connect: async ({ id, host, port }) => {
      const isReachable = this.isConnected && `https://${host}` === contentServer && port === 5672
      const socket = connect(this.#server.brokerPort, '127.0.0.1')
      this.#sockets.set(id, socket)
      socket.on('data', bytes =>
        this.#bridge.notify('NativeServices.data', { id, bytes: bytes.toString('base64') }),
      )
      socket.on('close', () => this.#bridge.notify('NativeServices.closed', { id }))
      socket.on('error', () => {})
      if (!isReachable) socket.destroy(new Error('The connection could not be opened'))
      await once(socket, 'connect')
    },
    write: ({ id, bytes }) => void this.#sockets.get(id)?.write(bytes, 'base64'),
    close: ({ id }) => void this.#sockets.get(id)?.end(),
  }
}
