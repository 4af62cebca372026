/*
 * Runs the thunk against a store and compares both its return value and the league id left in the
 * state. Each case logs in user 1 and selects league 7, and all but the first deliver a reply with
 * leagues before the thunk is dispatched.
 */
import { leagueActions } from '@/store/actionTypes/league'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { selectOwnLeague } from './selectOwnLeague'

test.each([
  ['stays selected until the leagues have loaded', undefined, '7'],
  ['stays selected if the user has it', ['7', '8'], '7'],
  ['is replaced by the user’s first league if it is gone', ['8', '9'], '8'],
  ['is deselected if the user has no league left', [], ''],
])('the selected league %s', (_name, loaded, selected) => {
  const { dispatch, getState } = createVuzazadStore()
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
  dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  dispatch(setLeagueId('7'))
  // An empty array is truthy, so the last case still delivers a reply, one without leagues;
  // undefined leaves the leagues unloaded.
  if (loaded) {
    const leaguesResponse = sampleReply({ 102025: loaded.map((id) => sampleLeague(id)) })
    dispatch({ type: leagueActions.GET_USER_LEAGUES_SUCCESS, payload: { leaguesResponse } })
  }
  expect(dispatch(selectOwnLeague())).toBe(selected !== '')
  expect(getState().selectedState.leagueId).toBe(selected)
})
