import { openSocket, type SocketEvents } from '@/platform/network/webSocket'

/**
 * The server's end of web sockets, which are open at once. It keeps the messages of all sockets, and
 * speaks to the latest one.
 */
export const fakeSocketServer = <Frame>() => {
  const heard: Frame[] = []
  let events: SocketEvents | undefined
  jest.mocked(openSocket).mockImplementation((_address, line) => {
    events = line
    return {
      close: () => undefined,
      isConnecting: () => false,
      isOpen: () => true,
      send: (text) => heard.push(JSON.parse(text)),
    }
  })
  return {
    accept: () => events?.onOpen(),
    cut: () => events?.onClose({ code: 1006, reason: '' }),
    heard,
    say: (frame: object) => events?.onMessage(JSON.stringify(frame)),
  }
}
