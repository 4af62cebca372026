/*
 * Checks when the object made by `sliceReader` stays the very same and when it is replaced. Each
 * row sends one action after a first load and compares the results before and after it by
 * identity, as equal contents in a new object would not be enough.
 */
import { gameActions } from './actionTypes/game'
import { leagueActions } from './actionTypes/league'
import { showAlert } from './flowSlice'
import { createVuzazadStore } from './getStore'
import { setLeagueId } from './selectedSlice'
import { sliceReader } from './sliceReader'

const inWeek = (week: number, serverTime: number) => ({
  type: gameActions.GET_STATE_SUCCESS,
  payload: { games: { 9: { state: { serverTime, week } } }, systemConfig: { currentGameId: '9' } },
})

test.each([
  ['stay the same when another slice changes', showAlert({ message: '', type: 'success' }), true],
  ['stay the same when a load begins', { type: leagueActions.GET_USER_LEAGUES_PENDING }, true],
  ['stay the same when only the server’s clock has moved', inWeek(5, 2000), true],
  ['change with the week', inWeek(6, 2000), false],
  ['change with their data', setLeagueId('7'), false],
])('the slices that a view reads %s', (_name, action, isSame) => {
  const store = createVuzazadStore()
  // The starting point is week 5 at server time 1000. From there `inWeek(5, 2000)` moves only the
  // clock, while `inWeek(6, 2000)` moves the week too.
  store.dispatch(inWeek(5, 1000))
  // One reader must serve both calls, because it holds the earlier result itself; a second reader
  // would return an object of its own.
  const slicesOf = sliceReader('gameState', 'leagueState', 'selectedState')
  const before = slicesOf(store.getState())
  store.dispatch(action)
  expect(slicesOf(store.getState()) === before).toBe(isSame)
})
