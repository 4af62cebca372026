/*
 * Drives `openSocket` with a fake socket that opens only when a test calls `open()`, and with fake
 * timers, so that a test decides whether closing or the time limit comes before the opening.
 */
import { openSocket } from './webSocket'

jest.unmock('./webSocket')

/** Ignores `close` until it is open, as Android's web sockets do. */
class PhoneSocket {
  static readonly CONNECTING = 0
  static readonly OPEN = 1
  /**
   * `openSocket` doesn't hand out its socket, so the constructor keeps the newest one here.
   */
  static last: PhoneSocket | undefined
  onopen: (() => void) | null = null
  readyState = PhoneSocket.CONNECTING
  isThere = true

  constructor() {
    PhoneSocket.last = this
  }

  close() {
    if (this.readyState === PhoneSocket.OPEN) this.isThere = false
  }

  open() {
    this.readyState = PhoneSocket.OPEN
    this.onopen?.()
  }
}

const events = { onClose: jest.fn(), onMessage: jest.fn(), onOpen: jest.fn() }

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  Object.assign(globalThis, { WebSocket: PhoneSocket })
})

test('a connection that is closed before it has opened doesn’t stay open', () => {
  openSocket('ws://league.test', events).close()
  // The first `close` had no effect while connecting, but it left an `onopen` that closes again,
  // which works now.
  PhoneSocket.last?.open()
  expect(PhoneSocket.last?.isThere).toBe(false)
  expect(events.onOpen).not.toHaveBeenCalled()
  jest.runAllTimers()
  expect(events.onClose).not.toHaveBeenCalled()
})

test('a connection that opens too late is closed, and counts as lost', () => {
  openSocket('ws://league.test', events)
  // Reaches the limit in `openSocket`: `onClose` is called then, and the late opening only closes
  // the socket.
  jest.advanceTimersByTime(10_000)
  PhoneSocket.last?.open()
  expect(PhoneSocket.last?.isThere).toBe(false)
  expect(events.onOpen).not.toHaveBeenCalled()
  expect(events.onClose).toHaveBeenCalledTimes(1)
})

test('a connection that has opened in time stays open', () => {
  openSocket('ws://league.test', events)
  PhoneSocket.last?.open()
  jest.runAllTimers()
  expect(PhoneSocket.last?.isThere).toBe(true)
  expect(events.onClose).not.toHaveBeenCalled()
})
