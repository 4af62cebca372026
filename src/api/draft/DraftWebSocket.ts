import { openSocket, type Socket } from '@/platform/network/webSocket'
import type { ReplyRecord } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { Command } from './frames'

interface Line {
  /** Address of the draft server. Requested for each connection. */
  readonly draftClientHost: () => Promise<string>
  /** Called with each event of the draft. */
  readonly onFrame: (frame: ReplyRecord) => void
  readonly onOpen: () => void
  readonly onClose: () => void
  readonly onError: (message: string) => void
  /** Called if connecting takes longer than `SHORT_LOSS`. */
  readonly onLoss?: () => void
  /**
   * Called if the server doesn't answer a command. The chat itself tells which messages didn't
   * arrive.
   */
  readonly onTrouble?: () => void
}

/** In ms. If the server hasn't answered a command after this time, the socket reconnects. */
const LONGEST_ANSWER = 8000

const MOST_ATTEMPTS = 8
const LONGEST_WAIT = 30_000

const waitBefore = (attempt: number) => Math.min(2 ** (attempt - 1) * 1000, LONGEST_WAIT)

/** In ms. Shorter interruptions aren't reported, since the first attempts often succeed. */
const SHORT_LOSS = 3000

const NOT_CONNECTED = 'No connection to the draft server was found'

/**
 * The connection to a draft. If it is lost, it tries to reconnect up to `MOST_ATTEMPTS` times,
 * except during the first login and after `expectMore(false)`.
 */
export class DraftWebSocket {
  /** The current connection. Older ones are closed. */
  static sharedSocket: DraftWebSocket | null = null

  private answer: ReturnType<typeof setTimeout> | undefined
  private connectionAttempts = 0
  /** Whether a login has succeeded before. */
  private hasBeenIn = false
  /** The server hasn't answered yet, and not only to a chat message. */
  private isMoveOpen = false
  private isSigningIn = false
  /** Timer for `onLoss`. It runs from the first attempt until the draft's history has arrived. */
  private loss: ReturnType<typeof setTimeout> | undefined
  /** Changes with each opening and closing, so that `open` ignores an outdated address. */
  private opening: object | null = null
  private retry: ReturnType<typeof setTimeout> | undefined
  /** The connection on which the draft's whole history has arrived. */
  private settled: Socket | undefined
  private shouldReconnect = true
  private socket: Socket | undefined

  constructor(private readonly line: Line) {
    DraftWebSocket.sharedSocket?.close()
    DraftWebSocket.sharedSocket = this
    this.open()
  }

  isConnected() {
    return this.socket?.isOpen() ?? false
  }

  isConnecting() {
    return Boolean(this.opening || this.retry || this.socket?.isConnecting())
  }

  /** Whether the app knows the state of the draft, and can send moves. */
  isSettled() {
    return this.isConnected() && this.socket === this.settled
  }

  /** Except during the login, `hear` must be called within `LONGEST_ANSWER`. */
  send(command: Command) {
    if (!this.socket?.isOpen()) throw new Error(NOT_CONNECTED)
    this.socket.send(JSON.stringify(command))
    this.isMoveOpen ||= command.op !== 'chat'
    if (!this.isSigningIn) this.answer ??= setTimeout(() => this.giveUp(), LONGEST_ANSWER)
  }

  /** Call this when the server has answered the last commands. */
  hear() {
    clearTimeout(this.answer)
    this.answer = undefined
    this.isMoveOpen = false
  }

  close() {
    this.hear()
    this.forgetLoss()
    clearTimeout(this.retry)
    this.retry = undefined
    this.opening = null
    this.socket?.close()
    this.socket = undefined
  }

  /** Opens a new connection. The old one may still count as open although the network is gone. */
  renew() {
    this.close()
    this.connectionAttempts = 0
    this.shouldReconnect = true
    this.open()
  }

  /** Call this when the draft's history has arrived. The next loss counts as a new one. */
  settle() {
    this.connectionAttempts = 0
    this.settled = this.socket
    this.forgetLoss()
  }

  /** Sets whether to reconnect after a loss. */
  expectMore(isExpected: boolean) {
    this.shouldReconnect = isExpected
  }

  private async open() {
    const own = {}
    this.opening = own
    this.loss ??= setTimeout(() => this.line.onLoss?.(), SHORT_LOSS)
    try {
      const address = await this.line.draftClientHost()
      if (this.opening !== own) return
      this.opening = null
      this.socket = openSocket(address, {
        onClose: () => this.lose(),
        onMessage: (text) => this.take(text),
        onOpen: () => this.greet(),
      })
    } catch {
      if (this.opening !== own) return
      this.opening = null
      this.line.onError('No draft server available')
    }
  }

  private forgetLoss() {
    clearTimeout(this.loss)
    this.loss = undefined
  }

  private giveUp() {
    const { isMoveOpen } = this
    this.renew()
    if (isMoveOpen) this.line.onTrouble?.()
  }

  private greet() {
    this.isSigningIn = true
    this.shouldReconnect = this.hasBeenIn
    this.line.onOpen()
  }

  private take(text: string) {
    try {
      const frame: unknown = JSON.parse(text)
      if (!isRecord(frame)) return
      if (frame.op === 'success') this.enter()
      this.line.onFrame(frame)
    } catch {
      // The draft now lacks an event. After a new login, the server sends all events again.
      this.socket?.close()
      this.lose()
    }
  }

  private enter() {
    this.hasBeenIn = true
    this.isSigningIn = false
    this.shouldReconnect = true
  }

  private lose() {
    this.hear()
    this.socket = undefined
    if (!this.shouldReconnect || this.connectionAttempts >= MOST_ATTEMPTS) {
      this.line.onClose()
      return
    }
    this.retry = setTimeout(() => {
      this.retry = undefined
      this.open()
    }, waitBefore(this.connectionAttempts))
    this.connectionAttempts += 1
  }
}
