import { once } from 'node:events'
import type { Server } from 'node:http'
import { type AddressInfo, createServer, type Socket } from 'node:net'
import { createWebSocketStream, WebSocketServer } from 'ws'
import type { ContentServerState } from '../ContentServerState.ts'
import { BrokerConnection } from './BrokerConnection.ts'

/** The broker for browsers: a WebSocket at `/broker` of the HTTP server. */
export function serveBrokerOverWebSocket(server: Server, state: ContentServerState) {
  const sockets = new WebSocketServer({ noServer: true, path: '/broker' })
  server.on('upgrade', (request, socket, head) =>
    sockets.handleUpgrade(
      request,
      socket,
      head,
      opened => new BrokerConnection(createWebSocketStream(opened), state),
    ),
  )
  return {
    close() {
      for (const socket of sockets.clients) socket.terminate()
    },
  }
}

/** The broker for phones: plain TCP on a port of this computer, 0 for any free one. */
export async function serveBrokerOverTcp(port: number, state: ContentServerState) {
  const sockets = new Set<Socket>()
  const server = createServer({ noDelay: true }, socket => {
    sockets.add(socket)
    socket.on('close', () => sockets.delete(socket))
    new BrokerConnection(socket, state)
  })
  await once(server.listen(port, '127.0.0.1'), 'listening')
  return {
    port: (server.address() as AddressInfo).port,
    async close() {
      for (const socket of sockets) socket.destroy()
      await once(server.close(), 'close')
    },
  }
}
