/*
 * Checks that televisions noted in sessionsToLeave are left one after another, with a connection
 * for each, and that the app stops connecting once none is left.
 */
import { fakeSocketServer } from '@/testing/fakeSocketServer'
import { openSocket } from '../../network/webSocket'
import { leaveTelevisions } from './leaveTelevisions'
import { sessionsToLeave } from './sessionsToLeave'

test('televisions are left as soon as their server can be reached', async () => {
  jest.useFakeTimers()
  const server = fakeSocketServer<{ readonly session: string }>()
  const answer = async () => {
    server.accept()
    await jest.advanceTimersByTimeAsync(0)
    // Echoes the session just heard, because leaveTelevisions removes the id named in this frame
    // and then opens the line for the next one.
    server.say({ op: 'left', session: server.heard.at(-1)?.session })
  }
  sessionsToLeave.add('kitchen')
  sessionsToLeave.add('bedroom')
  leaveTelevisions()
  // The device is offline, and the app tries again.
  server.cut()
  await jest.advanceTimersByTimeAsync(100)
  expect(server.heard).toEqual([])

  await answer()
  await answer()
  expect(server.heard.map(({ session }) => session)).toEqual(['kitchen', 'bedroom'])
  expect(sessionsToLeave.get()).toBe('')
  jest.mocked(openSocket).mockClear()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(openSocket).not.toHaveBeenCalled()
})
