/*
 * Checks when loading a league's tab sends the user to the home screen and when the league stays
 * open. Each test runs the real thunks on a store with a fake backend: it selects a league, sets
 * the replies, and looks at the calls of `navigate` or at the store afterwards. `leagueNames`
 * belongs to its module, so names set in one test are still there in the next.
 */
import { getLeagueStandings, getUserLeagues } from '@/api/vuzazad/actions/league'
import { NavigationService } from '@/navigation/NavigationService'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { settle } from '@/testing/steps'
import { leagueNames } from './leagueNames'
import { checkLeagues, leaveIfGone, loadInLeague } from './leaveLeague'

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()

const leagues = (...ids: string[]) =>
  sampleReply({ [currentGameId]: ids.map((id) => sampleLeague(id)) }, { leagueIds: ids })

// Each row has the reply to the second load of the list and the jumps that should follow. The
// `Error` makes that load fail, so `checkLeagues` never reaches `leaveIfGone`.
test.each([
  ['home opens if the league was deleted', leagues('8'), [['home']]],
  ['the league stays open if it still exists', leagues('7', '8'), []],
  ['the league stays open if there is no connection', new Error('Network request failed'), []],
])('after a failed load, %s', async (_name, present, jumps) => {
  const { dispatch } = openStore()
  backend({ 'user/leagues': leagues('7', '8') })
  // The list has to be in the store first: `loadInLeague` takes the league's name from there, and
  // without a remembered name nobody is sent home.
  await dispatch(getUserLeagues({}))
  dispatch(setLeagueId('7'))
  backend({ 'league/standings': 400, 'league/settings': 400, 'user/leagues': present })
  navigate.mockClear()
  // `false` is the outcome of the load itself. It doesn't tell whether home was opened.
  expect(await dispatch(loadInLeague('7', getLeagueStandings({ leagueId: '7' })))).toBe(false)
  expect(navigate.mock.calls).toEqual(jumps)
})

test('home opens if the user’s team was removed, though the league still loads', async () => {
  const { dispatch } = openStore()
  backend({ 'user/leagues': leagues('7', '8') })
  await dispatch(getUserLeagues({}))
  dispatch(setLeagueId('7'))
  // Only team 2 is left in the league, and it isn't the user's. The load works, so the missing
  // team alone must trigger the check.
  const withoutUser = sampleReply({
    [currentGameId]: [
      sampleLeague('7', {
        divisions: { 1: { divisionId: '1', teamIds: ['2'] } },
        teams: { 2: sampleTeam('2', '2') },
      }),
    ],
  })
  backend({ 'league/standings': withoutUser, 'user/leagues': leagues('8') })
  navigate.mockClear()
  const load = getLeagueStandings({ leagueId: '7', shouldFetchSettings: false })
  expect(await dispatch(loadInLeague('7', load))).toBe(true)
  expect(navigate.mock.calls).toEqual([['home']])
})

test('home opens if another load has already removed the league from the list', async () => {
  const { dispatch } = openStore()
  backend({ 'user/leagues': leagues('7', '8') })
  await dispatch(getUserLeagues({}))
  dispatch(setLeagueId('7'))
  backend({ 'league/standings': 400, 'league/settings': 400, 'user/leagues': leagues('8') })
  navigate.mockClear()
  const load = getLeagueStandings({ leagueId: '7' })
  // Removes league 7 from the store before the real load fails. Home can still open, because
  // `loadInLeague` remembers the name before it runs the load.
  const afterTheList: typeof load = async (...store) => {
    await dispatch(getUserLeagues({}))
    return load(...store)
  }
  expect(await dispatch(loadInLeague('7', afterTheList))).toBe(false)
  expect(navigate.mock.calls).toEqual([['home']])
})

test('a list of leagues that failed to load at the start loads with a league’s tab', async () => {
  const { dispatch, getState } = openStore()
  // `open` reads this at each call, so the second league's tab gets the list that the first one
  // couldn't load.
  let list: object | number = 500
  const open = async (leagueId: string) => {
    leagueNames.set(leagueId, `League ${leagueId}`)
    dispatch(setLeagueId(leagueId))
    // As long as the list is unknown, a league that isn't in it doesn't count as gone.
    expect(dispatch(leaveIfGone())).toBe(false)
    const reply = leagues(leagueId)
    backend({ 'league/standings': reply, 'league/settings': reply, 'user/leagues': list })
    const load = getLeagueStandings({ leagueId, shouldFetchSettings: false })
    expect(await dispatch(loadInLeague(leagueId, load))).toBe(true)
    // With a team in the league, `loadInLeague` doesn't wait for the list, so the test has to.
    await settle()
  }
  await open('7')
  list = leagues('7', '8', '9')
  await open('8')
  expect(Object.keys(getState().leagueState.leagues ?? {})).toEqual(['7', '8', '9'])
})

test('a league of last season stays selected', async () => {
  const { dispatch, getState } = openStore()
  const previous = sampleLeague('3', { gameId: '102024' })
  const reply = sampleReply({ [currentGameId]: [sampleLeague('7')], '102024': [previous] })
  backend({ 'user/leagues': reply })
  leagueNames.set('3', 'League 3')
  dispatch(setLeagueId('3'))
  expect(await dispatch(checkLeagues())).toBe(true)
  // `leaveLeague` would have set this to an empty id.
  expect(getState().selectedState.leagueId).toBe('3')
})
