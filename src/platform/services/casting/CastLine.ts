import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { openSocket, type Socket } from '../../network/webSocket'
import type { CastFrame } from './messages'

interface Ends {
  readonly address: () => string
  /** Makes the first message on each connection. */
  readonly greet: () => Promise<CastFrame>
  readonly onFrame: (frame: Readonly<Record<string, unknown>>) => void
  /** The connection is lost, and is being opened again. */
  readonly onLost: () => void
}

/** In ms. The server sends messages more often, so a longer silence means a lost connection. */
const LONGEST_SILENCE = 8000
const WAITS = [0, 500, 1000, 2000, 4000]

/** A connection to the televisions' server, which reconnects until it is closed. */
export class CastLine {
  isWanted = false
  private attempts = 0
  private retry: ReturnType<typeof setTimeout> | undefined
  private silence: ReturnType<typeof setTimeout> | undefined
  private socket: Socket | undefined

  constructor(private readonly ends: Ends) {}

  open(): void {
    if (this.isWanted) return
    this.isWanted = true
    this.attempts = 0
    this.call()
  }

  close(): void {
    this.isWanted = false
    this.hangUp()
  }

  /** Does nothing if the connection isn't open. */
  send(frame: CastFrame): void {
    if (this.socket?.isOpen()) this.socket.send(JSON.stringify(frame))
  }

  private call(): void {
    const socket = openSocket(this.ends.address(), {
      onClose: () => this.lose(),
      onMessage: (text) => this.hear(text),
      onOpen: async () => {
        const greeting = await this.ends.greet().catch(() => undefined)
        if (socket !== this.socket) return
        if (greeting) this.send(greeting)
        else this.lose()
      },
    })
    this.socket = socket
    this.waitForWord()
  }

  private hear(text: string): void {
    const frame = parseJson(text)
    this.attempts = 0
    this.waitForWord()
    if (isRecord(frame)) this.ends.onFrame(frame)
  }

  private waitForWord(): void {
    clearTimeout(this.silence)
    this.silence = setTimeout(() => this.lose(), LONGEST_SILENCE)
  }

  private lose(): void {
    this.hangUp()
    const wait = WAITS[Math.min(this.attempts, WAITS.length - 1)]
    this.attempts += 1
    this.retry = setTimeout(() => this.call(), wait)
    this.ends.onLost()
  }

  private hangUp(): void {
    clearTimeout(this.retry)
    clearTimeout(this.silence)
    this.socket?.close()
    this.socket = undefined
  }
}
