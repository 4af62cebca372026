/*
 * Checks that the store passes its actions on to a connected debugger.
 */
import { createVuzazadStore } from './getStore'
import { setLeagueId } from './selectedSlice'

test('in development, a connected debugger gets each action with the state after it', () => {
  const debug = { init: jest.fn(), send: jest.fn() }
  globalThis.__REDUX_DEVTOOLS_EXTENSION__ = { connect: () => debug }
  const store = createVuzazadStore()
  // The connection is made while the store is created, so the later dispatch no longer needs the
  // global.
  globalThis.__REDUX_DEVTOOLS_EXTENSION__ = undefined
  store.dispatch(setLeagueId('7'))
  expect(debug.send.mock.calls).toEqual([[setLeagueId('7'), store.getState()]])
})
