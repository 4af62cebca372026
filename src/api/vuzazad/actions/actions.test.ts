/*
 * Runs league, team and registration operations against a fake backend and checks three things:
 * the requests sent, the resulting store state and how each dispatch settles. Tests set replies by
 * endpoint with backend(), open a store and dispatch. Some call backend() again midway to change
 * what the server answers, while the list of asked endpoints keeps growing. Failures are the main
 * subject: some resolve to false, others reject, and only some reach the error view.
 */
import { httpRequest } from '@/platform/network/http'
import { leagueActions } from '@/store/actionTypes/league'
import { teamActions } from '@/store/actionTypes/team'
import { askedEndpoints, backend, openStore } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { MINUTE } from '@/util/durations'
import { deleteLeague, editSettings, editSettingsV3 } from './commissioner'
import { getLeagueStandings, getUserLeaguesAndSettings } from './league'
import { getJoinLeagueUrl, joinLeague } from './registration'
import { editLeagueTeamAlerts, getLeagueTeamSettings } from './team'

/**
 * The call only changes the type. httpRequest must already be a mock, or send.mock would be
 * undefined.
 */
const send = jest.mocked(httpRequest)

const noReply = new Error('Network request failed')
/**
 * The week is text here, as in a reply. Tests that expect the number 2 in the store therefore also
 * check its conversion.
 */
const league = sampleLeague('7', { settings: { startWeek: '2' } })
const settings = sampleReply({ [currentGameId]: [league] })
/**
 * The list names the same league without those settings, so a startWeek in the store can only come
 * from the settings reply.
 */
const leagues = sampleReply({ [currentGameId]: [sampleLeague('7')] }, { leagueIds: ['7'] })
const everything = {
  'user/leagues': leagues,
  'league/settings': settings,
  'leagues/7/teams/1/settings': { data: { attributes: { lynrix: null } } },
}

describe('the load of the user’s leagues with their settings', () => {
  test('runs once in ten seconds, and again with a new cache buster', async () => {
    backend(everything)
    const { dispatch, getState } = openStore()
    // Two loads start together and a third follows after they finish. Only three requests may
    // result, one for each endpoint, so the running load is shared and the finished one is reused.
    await Promise.all([
      dispatch(getUserLeaguesAndSettings({})),
      dispatch(getUserLeaguesAndSettings({})),
    ])
    await dispatch(getUserLeaguesAndSettings({}))
    expect(askedEndpoints()).toEqual([
      'user/leagues',
      'league/settings',
      'leagues/7/teams/1/settings',
    ])
    // The headers are in request order: the list and the team's settings carry the token, while
    // the league's settings go without one.
    expect(send.mock.calls.map(([, request]) => request?.headers)).toEqual([
      { Authorization: 'Bearer token' },
      {},
      { Authorization: 'Bearer token' },
    ])
    expect(getState().leagueState.leagues?.['7']?.settings?.startWeek).toBe(2)

    await dispatch(getUserLeaguesAndSettings({ userLeaguesCacheBuster: 5 }))
    // Index 3 is the fourth request, the first after the three above. The new cache buster must
    // both get past the reuse and appear in the address as cb=5.
    expect(send.mock.calls[3]?.[0]).toContain('?appKey=key&cb=5&previousGame=1')
  })

  test('loads the settings of the known leagues if the list fails', async () => {
    backend(everything)
    const { dispatch, getState } = openStore()
    await dispatch(getUserLeaguesAndSettings({}))
    const { leagues: held } = getState().leagueState

    backend({ ...everything, 'user/leagues': noReply })
    await dispatch(getUserLeaguesAndSettings({ userLeaguesCacheBuster: 1 }))
    // The first three endpoints belong to the successful load. The same three must follow again,
    // which shows that a failed list doesn't stop the settings requests for the league already
    // held.
    expect(askedEndpoints().slice(3)).toEqual(askedEndpoints().slice(0, 3))
    expect(getState().leagueState.leagues).toEqual(held)
    expect(getState().errorState.lastError).toBe('ERROR_NETWORK_ERROR')
  })

  test('loads the settings again of a league that the user has left and rejoined', async () => {
    const { dispatch, getState } = openStore()
    // All three loads use the same five-minute settingsTtl and run within it. If the earlier
    // settings still counted as loaded after the league had gone, the last load would bring the
    // league back without them.
    const load = () =>
      dispatch(getUserLeaguesAndSettings({ settingsTtl: 5 * MINUTE }, { fresh: true }))
    backend(everything)
    await load()
    backend({ ...everything, 'user/leagues': sampleReply({ [currentGameId]: [] }) })
    await load()
    // This step matters: the league must really leave the store, or the last expectation would
    // pass with the old settings.
    expect(getState().leagueState.leagues).toEqual({})
    backend(everything)
    await load()
    expect(getState().leagueState.leagues?.['7']?.settings?.startWeek).toBe(2)
  })

  test('loads no settings for a user without a team', async () => {
    backend(everything)
    const { dispatch, getState } = openStore('2')
    await dispatch(getUserLeaguesAndSettings({}))
    expect(askedEndpoints()).toEqual(['user/leagues'])
    expect(getState().leagueState.status).toBe(leagueActions.GET_USER_LEAGUES_AND_SETTINGS_SUCCESS)
  })

  // One reply has no games at all, the other has leagues only under a game that isn't the current
  // one. Neither may be taken for an empty list of leagues, which would remove league 7.
  test.each([
    ['without games', { status: 'busy' }],
    ['with only last season’s game', sampleReply({ '102024': [sampleLeague('3')] })],
  ])('keeps the user’s leagues after a reply %s', async (_name, reply) => {
    backend(everything)
    const { dispatch, getState } = openStore()
    await dispatch(getUserLeaguesAndSettings({}))
    backend({ ...everything, 'user/leagues': reply })
    const load = getUserLeaguesAndSettings({ userLeaguesCacheBuster: 1 })
    expect(await dispatch(load)).toBe(false)
    expect(Object.keys(getState().leagueState.leagues ?? {})).toEqual(['7'])
  })
})

test('a reply with another league’s standings fails without showing the error view', async () => {
  // The same reply, which holds league 7, serves both halves: asking for league 8 must fail,
  // asking for league 7 must succeed.
  backend({ 'league/standings': leagues, 'league/settings': settings })
  const { dispatch, getState } = openStore()
  await dispatch(getLeagueStandings({ leagueId: '8' }))
  expect(getState().leagueState.status).toBe(leagueActions.GET_LEAGUE_STANDINGS_FAILURE)
  expect(getState().errorState.lastError).toBeNull()

  await dispatch(getLeagueStandings({ leagueId: '7', bustCache: true }))
  expect(getState().leagueState.status).toBe(leagueActions.GET_LEAGUE_STANDINGS_SUCCESS)
})

test('`editSettings` reloads standings; a failed edit rejects with the reply, if any', async () => {
  // The standings answer 503, yet the edit below still resolves. A failed reload afterwards
  // doesn't make a successful edit look failed.
  backend({ 'league/editsettings': settings, 'league/standings': 503 })
  const { dispatch, getState } = openStore()
  await dispatch(editSettings({ leagueId: '7', maxTeams: 12 }))
  expect(askedEndpoints()).toEqual(['league/editsettings', 'league/standings'])
  expect(getState().leagueState.userLeaguesCacheBuster).toBeGreaterThan(0)

  backend({ 'league/editsettings': 400 })
  // With status 400 there is a reply, so its body is the rejection. In the next case the request
  // itself fails, so there is no body and the rejection is undefined.
  await expect(dispatch(editSettings({ leagueId: '7' }))).rejects.toEqual({ errors: [] })
  backend({ 'leagues/7/settings': noReply })
  const edit = dispatch(editSettingsV3({ leagueId: '7', attributes: {} }))
  await expect(edit).rejects.toBeUndefined()
})

// The second row has an empty error list: no first error exists to give a message, so the fallback
// text is used. An empty list still counts as a refusal.
test.each([
  [[{ message: 'Not yours' }], 'Not yours'],
  [[], 'Error deleting league'],
])('a league stays if the server refuses to delete it (%j)', async (errors, message) => {
  backend({ ...everything, 'league/deleteleague': { errors } })
  const { dispatch, getState } = openStore()
  await dispatch(getUserLeaguesAndSettings({}))
  await expect(dispatch(deleteLeague('7'))).rejects.toThrow(message)
  expect(getState().leagueState.leagues).toHaveProperty('7')
})

test('joining fails with the server’s reason, even if the status is 200', async () => {
  backend({ 'registration/joinleague': { errors: [{ id: 'teamName', message: 'Taken' }] } })
  const { dispatch, getState } = openStore()
  expect(await dispatch(joinLeague({ leagueId: '7', teamName: 'Ann' }))).toBe(false)
  // The list of errors becomes an object whose keys are the errors' ids, here the field teamName.
  expect(getState().leagueState.errors).toEqual({ teamName: 'Taken' })
})

test('an invitation without a link fails with a message', async () => {
  backend({ 'leagues/7/joinleagueurl': { data: {} } })
  const { dispatch } = openStore()
  await expect(dispatch(getJoinLeagueUrl({ leagueId: '7' }))).rejects.toThrow(
    'League URL could not be fetched at this time',
  )
})

test('a reply with another team’s settings fails, and the failure has no payload', async () => {
  backend({ 'league/team/settings': settings })
  // A bare mock replaces the store's dispatch so that the raw actions can be compared. The thunk
  // is therefore called by hand with the store's getState. The reply lacks team settings for team
  // 2, so exactly a pending and a failure action are expected.
  const dispatch = jest.fn()
  await getLeagueTeamSettings({ leagueId: '7', teamId: '2' })(
    dispatch,
    openStore().getState,
    undefined,
  )
  expect(dispatch.mock.calls).toEqual([
    [{ type: teamActions.GET_LEAGUE_TEAM_SETTINGS_PENDING }],
    [{ type: teamActions.GET_LEAGUE_TEAM_SETTINGS_FAILURE }],
  ])
})

test('alerts are sent as one list', async () => {
  backend({ 'league/team/editalerts': settings })
  const { dispatch } = openStore()
  await dispatch(
    editLeagueTeamAlerts({ leagueId: '7', teamId: '1', notificationIds: ['1', '5', '9'] }),
  )
  // Reading the parameters back from the address decodes them, so the commas can be compared as
  // plain text.
  const { searchParams } = new URL(send.mock.calls[0]?.[0] ?? '')
  expect(Object.fromEntries(searchParams)).toMatchObject({
    notificationAppId: '1000',
    notificationIds: '1,5,9',
  })
})
