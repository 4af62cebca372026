import { openSocket } from './webSocket'

jest.unmock('./webSocket')

/** Ignores `close` until it is open, as Android's web sockets do. */
class PhoneSocket {
  static readonly CONNECTING = 0
  static readonly OPEN = 1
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

test('a connection that is closed before it has opened doesn’t stay open', () => {
  Object.assign(globalThis, { WebSocket: PhoneSocket })
  const onOpen = jest.fn()
  openSocket('ws://league.test', { onClose: jest.fn(), onMessage: jest.fn(), onOpen }).close()
  PhoneSocket.last?.open()
  expect(PhoneSocket.last?.isThere).toBe(false)
  expect(onOpen).not.toHaveBeenCalled()
})
