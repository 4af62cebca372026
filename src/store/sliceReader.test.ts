import { leagueActions } from './actionTypes/league'
import { showAlert } from './flowSlice'
import { createVuzazadStore } from './getStore'
import { setLeagueId } from './selectedSlice'
import { sliceReader } from './sliceReader'

test.each([
  ['stay the same when another slice changes', showAlert({ message: '', type: 'success' }), true],
  ['stay the same when a load begins', { type: leagueActions.GET_USER_LEAGUES_PENDING }, true],
  ['change with their data', setLeagueId('7'), false],
])('the slices that a view reads %s', (_name, action, isSame) => {
  const store = createVuzazadStore()
  const slicesOf = sliceReader('leagueState', 'selectedState')
  const before = slicesOf(store.getState())
  store.dispatch(action)
  expect(slicesOf(store.getState()) === before).toBe(isSame)
})
