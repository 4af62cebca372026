import { openSocket, type Socket } from '@/platform/network/webSocket'
import type { ReplyRecord } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { Command } from './frames'

interface Line {
  /** Where the draft server is; asked for at each opening. */
  readonly draftClientHost: () => Promise<string>
  /** Takes one event of the draft. */
  readonly onFrame: (frame: ReplyRecord) => void
  readonly onOpen: () => void
  readonly onClose: () => void
  readonly onError: (message: string) => void
  /** The draft has been out of reach for so long that the user must know it. */
  readonly onLoss?: () => void
  /** Something that the user should know, while the line is called anew. */
  readonly onTrouble?: (message: string) => void
}

/** The server answers every command, or reports something else meanwhile. */
const LONGEST_ANSWER = 8000

const MOST_ATTEMPTS = 8
const LONGEST_WAIT = 30_000

const waitBefore = (attempt: number) => Math.min(2 ** (attempt - 1) * 1000, LONGEST_WAIT)

const UNANSWERED = 'The draft didn’t answer. Please look whether it has heard you.'
/** The first attempts often succeed, before anybody has missed anything. */
const SHORT_LOSS = 3000

const NOT_CONNECTED = 'No connection to the draft server was found'

/** The one connection to a draft. A draft that has begun to speak is called again when it is lost. */
export class DraftWebSocket {
  /** The newest; whatever was open before it is closed. */
  static sharedSocket: DraftWebSocket | null = null

  private answer: ReturnType<typeof setTimeout> | undefined
  private connectionAttempts = 0
  /** The server has let the user in before, so that he has something to come back to. */
  private hasBeenIn = false
  private isSigningIn = false
  /** Runs from the first attempt until the past has been told. */
  private loss: ReturnType<typeof setTimeout> | undefined
  /** Replaced at each opening and closing: an address that comes late opens nothing. */
  private opening: object | null = null
  private retry: ReturnType<typeof setTimeout> | undefined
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

  send(command: Command) {
    if (!this.socket?.isOpen()) throw new Error(NOT_CONNECTED)
    this.socket.send(JSON.stringify(command))
    // The login has all the time that its connection needs.
    if (!this.isSigningIn) this.answer ??= setTimeout(() => this.giveUp(), LONGEST_ANSWER)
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

  /** Calls anew: a connection whose network has gone silent still calls itself open. */
  renew() {
    this.close()
    this.connectionAttempts = 0
    this.shouldReconnect = true
    this.open()
  }

  /** The past has been taken in whole, so that the next loss is a new one. */
  settle() {
    this.connectionAttempts = 0
    this.forgetLoss()
  }

  /** Whether a connection that is lost now is called again. */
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

  private hear() {
    clearTimeout(this.answer)
    this.answer = undefined
  }

  private forgetLoss() {
    clearTimeout(this.loss)
    this.loss = undefined
  }

  private giveUp() {
    this.renew()
    this.line.onTrouble?.(UNANSWERED)
  }

  private greet() {
    this.isSigningIn = true
    this.shouldReconnect = this.hasBeenIn
    this.line.onOpen()
  }

  private take(text: string) {
    this.hear()
    try {
      const frame: unknown = JSON.parse(text)
      if (!isRecord(frame)) return
      if (frame.op === 'success') this.enter()
      this.line.onFrame(frame)
    } catch {
      // What can't be understood may be missing from the board: the server tells all of it again.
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
