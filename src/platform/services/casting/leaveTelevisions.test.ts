import { openSocket, type SocketEvents } from '../../network/webSocket'
import { leaveTelevisions } from './leaveTelevisions'
import { sessionsToLeave } from './sessionsToLeave'

test('televisions are left as soon as their server can be reached', async () => {
  jest.useFakeTimers()
  const sent: { readonly session: string }[] = []
  let events: SocketEvents | undefined
  jest.mocked(openSocket).mockImplementation((_address, line) => {
    events = line
    return {
      close: () => undefined,
      isConnecting: () => false,
      isOpen: () => true,
      send: (text) => sent.push(JSON.parse(text)),
    }
  })
  const answer = async () => {
    events?.onOpen()
    await jest.advanceTimersByTimeAsync(0)
    events?.onMessage(JSON.stringify({ op: 'left', session: sent.at(-1)?.session }))
  }
  sessionsToLeave.add('kitchen')
  sessionsToLeave.add('bedroom')
  leaveTelevisions()
  // The device is offline, and the app tries again.
  events?.onClose({ code: 1006, reason: '' })
  await jest.advanceTimersByTimeAsync(100)
  expect(sent).toEqual([])

  await answer()
  await answer()
  expect(sent.map(({ session }) => session)).toEqual(['kitchen', 'bedroom'])
  expect(sessionsToLeave.get()).toBe('')
  jest.mocked(openSocket).mockClear()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(openSocket).not.toHaveBeenCalled()
})
