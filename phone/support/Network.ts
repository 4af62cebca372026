/*
 * Performs the app's HTTP requests and web sockets with Node's own `fetch` and `WebSocket`. A
 * request resolves once with its whole reply, while a socket keeps reporting through `emit` under
 * the id that it was opened with. Bodies travel both ways as Latin-1 strings, one character for
 * each byte, so binary data survives the trip as JSON.
 */
import type { Reply, RequestInit } from '../messages'

type Emit = (event: string, value: object) => void

/** The phone's network. HTTP requests reach only the local league. */
export class Network {
  private readonly sockets = new Map<number, WebSocket>()

  constructor(
    private readonly league: string,
    private readonly emit: Emit,
  ) {}

  /** Returns null if there is no complete reply. */
  async request(url: string, init: RequestInit, body: string | null): Promise<Reply | null> {
    // The slash matters: without it, a league at port 80 would also match an address at port 8080.
    if (!url.startsWith(`${this.league}/`)) return null
    const { headers, method, redirect } = init
    try {
      const reply = await fetch(url, {
        body: body === null ? null : Buffer.from(body, 'latin1'),
        headers: headers.map(([name, value]): [string, string] => [name, value]),
        method,
        redirect,
      })
      return {
        bytes: Buffer.from(await reply.arrayBuffer()).toString('latin1'),
        headers: [...reply.headers],
        redirected: reply.redirected,
        status: reply.status,
        statusText: reply.statusText,
        url: reply.url,
      }
    } catch {
      // A refused connection and a body that breaks off halfway both end here, as `arrayBuffer` is
      // awaited inside the `try`.
      return null
    }
  }

  openSocket(id: number, url: string, protocols: readonly string[]) {
    const { emit } = this
    const socket = new WebSocket(url, [...protocols])
    this.sockets.set(id, socket)
    socket.onopen = () => emit('websocketOpen', { id, protocol: socket.protocol })
    socket.onmessage = ({ data }) => emit('websocketMessage', { data, id, type: 'text' })
    socket.onclose = ({ code, reason }) => emit('websocketClosed', { code, id, reason })
  }

  send(id: number, message: string) {
    this.sockets.get(id)?.send(message)
  }

  closeSocket(id: number, code: number, reason: string) {
    this.sockets.get(id)?.close(code, reason)
  }

  close() {
    for (const socket of this.sockets.values()) socket.close()
  }
}
