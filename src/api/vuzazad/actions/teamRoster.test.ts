/*
 * Checks when a team's roster is requested, which week and points come with it, and how failures
 * reach the store and the caller. One sample reply answers all endpoints, and single tests replace
 * an answer to make one request fail. The last tests cover changes to a lineup, whose promises
 * settle differently from those of loads.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { editTeamRoster, getTeamRoster, optimizeLineup } from './teamRoster'

/**
 * The first week is 4, not 1, so a test can tell that the week came from these settings.
 */
const settings = { startWeek: '4', endWeek: '17', positionCategories: ['O', 'K'] }
const league = sampleReply(
  { [currentGameId]: [sampleLeague('7', { settings })] },
  { players: {}, positionCategories: {}, rosterSlots: {}, state: {}, stats: {} },
)
const team = { leagueId: '7', teamId: '1' }
const load = { ...team, season: '2025' }
const everything = {
  'game/rosterslots': league,
  'game/stats': league,
  'league/settings': league,
  'league/team/gamecenter': league,
  'players/weekprojectedstats': league,
  'players/weekstats': league,
}

/**
 * Counts only roster loads, since points, settings and roster slots send requests of their own.
 */
const loadsOfRoster = () =>
  requests().filter((request) => request.startsWith('league/team/gamecenter'))

test('if no week is known, a roster and its points load for the league’s first week', async () => {
  backend(everything)
  const { actions, dispatch } = openStore()
  // `load` has no week, and the new store has no settings yet. They have to arrive before the
  // roster can be requested for week 4.
  await dispatch(getTeamRoster(load))
  expect(loadsOfRoster()).toEqual([
    'league/team/gamecenter?leagueId=7&teamId=1&week=4&stats=[{"type":"ranks"},{"type":"advanced"},{"type":"qorTeamOpponents"}]',
  ])
  expect(requests()).toContain('players/weekstats?season=2025&week=4&positionCategories=O,K')
  expect(actions).toContainEqual({
    type: 'TEAM_ROSTER_GET_TEAM_ROSTER_SUCCESS',
    payload: { params: { ...load, week: 4 }, response: league },
  })
})

test('a week’s roster loads at most every ten seconds, unless `ttl` is 0', async () => {
  backend(everything)
  const { dispatch } = openStore()
  // Stops the clock, so the ten seconds can't run out between the calls.
  jest.spyOn(Date, 'now').mockReturnValue(1000)
  // Two calls at the same time share one request, and the third, after their success, sends none.
  await Promise.all([dispatch(getTeamRoster(load)), dispatch(getTeamRoster(load))])
  await dispatch(getTeamRoster(load))
  expect(loadsOfRoster()).toHaveLength(1)
  await dispatch(getTeamRoster({ ...load, ttl: 0 }))
  // Another week has its own limit. With the one for `ttl: 0`, this makes three requests.
  await dispatch(getTeamRoster({ ...load, week: 5 }))
  expect(loadsOfRoster()).toHaveLength(3)
  jest.restoreAllMocks()
})

test('a week loaded ahead gets its points when it is opened', async () => {
  backend(everything)
  const { dispatch } = openStore()
  await dispatch(getTeamRoster({ ...load, isAhead: true, week: 5 }))
  const pointsOfWeek = 'players/weekstats?season=2025&week=5&positionCategories=O,K'
  expect(requests()).not.toContain(pointsOfWeek)
  // Although the same week has just been loaded, this call isn't a repeat: the first one covered
  // only the players.
  await dispatch(getTeamRoster({ ...load, week: 5 }))
  expect(requests()).toContain(pointsOfWeek)
})

// The last column is the message that `lastError` must reflect. For a missing league it is null:
// the load fails, but `lastError` stays null.
test.each([
  ['a lost connection', { 'league/team/gamecenter': new Error(NETWORK_FAILURE) }, NETWORK_FAILURE],
  ['a missing league', { 'league/team/gamecenter': sampleReply({ [currentGameId]: [] }) }, null],
])('the load of a roster fails because of %s', async (_name, answers, reported) => {
  // Spread last, the failing answer replaces the good one for the roster; the other endpoints
  // still work.
  backend({ ...everything, ...answers })
  const { actions, dispatch, getState } = openStore()
  await dispatch(getTeamRoster(load))
  expect(actions).toContainEqual({
    type: 'TEAM_ROSTER_GET_TEAM_ROSTER_FAILURE',
    payload: new Error(reported ?? 'leagueTeamGameCenter missing league'),
  })
  // `reported && …` is null for the missing league and the network code for the lost connection.
  expect(getState().errorState.lastError).toBe(reported && 'ERROR_NETWORK_ERROR')
})

test('a roster without points is shown, but counts as incomplete', async () => {
  // Only the points fail. The roster still reaches the store, but the combined result is false.
  backend({ ...everything, 'players/weekstats': 503 })
  const { dispatch, types } = openStore()
  expect(await dispatch(getTeamRoster(load))).toBe(false)
  expect(types()).toContain('TEAM_ROSTER_GET_TEAM_ROSTER_SUCCESS')
})

test('without a token the roster isn’t requested', async () => {
  backend(everything)
  // The token is refused before the roster's request could be made, so the failure shows only in
  // the store's status.
  QORAPIConfig.register({ getAuthToken: () => Promise.reject(new Error('Signed out')) })
  const { dispatch, getState } = openStore()
  await dispatch(getTeamRoster(load))
  expect(loadsOfRoster()).toEqual([])
  expect(getState().teamRosterState.status).toBe('TEAM_ROSTER_GET_TEAM_ROSTER_FAILURE')
})

/**
 * Player 123 moves twice, first to slot 5 and then to slot 2.
 */
const edit = {
  ...team,
  week: 5,
  edits: [
    { playerId: '123', rosterSlotId: '5' },
    { playerId: '456', rosterSlotId: '20' },
    { playerId: '123', rosterSlotId: '2' },
  ],
}

test('a lineup’s moves are sent together, and only a player’s last move counts', async () => {
  backend({ 'league/team/editroster': league })
  const { dispatch, types } = openStore()
  await dispatch(editTeamRoster(edit))
  // One request has both players, with 123 in slot 2. The comparison covers the whole list, so the
  // edit sent nothing else.
  expect(requests()).toEqual(['league/team/editroster?123=2&456=20&leagueId=7&teamId=1&week=5'])
  expect(types()[1]).toBe('TEAM_ROSTER_EDIT_TEAM_ROSTER_SUCCESS')
})

test('a failed edit rejects with the reply, if any; a failed optimization resolves', async () => {
  const body = { errors: [{ id: 'playerLocked', message: 'Too late.' }] }
  backend({ 'league/team/editroster': { status: 400, body } })
  const { dispatch, types } = openStore()
  await expect(dispatch(editTeamRoster(edit))).rejects.toEqual(body)
  backend({ 'league/team/editroster': new Error(NETWORK_FAILURE) })
  // A lost connection has no reply, so the promise rejects with `undefined`. Callers can't count
  // on a body.
  await expect(dispatch(editTeamRoster(edit))).rejects.toBeUndefined()

  // If this rejected, the test would stop here. The failure is visible only as an action.
  await dispatch(optimizeLineup({ ...team, week: 5 }))
  expect(types().at(-1)).toBe('TEAM_ROSTER_OPTIMIZE_LINEUP_FAILURE')
})
