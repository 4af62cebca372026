/*
 * Checks the league reducer from outside, by sending it actions and inspecting the state that
 * results. Small builders make the actions from sample replies, and a helper runs a sequence of
 * them through the reducer. Many tests start from one shared state that already holds two leagues,
 * settings and a week's points. Comparisons with `toBe` are deliberate: they demand the very same
 * object, which shows that an action without effect creates no new state.
 */
import { appStateActions } from '@/store/actionTypes/appState'
import { leagueActions } from '@/store/actionTypes/league'
import { userActions } from '@/store/actionTypes/user'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { getInitialLeagueState, leagueReducer } from './leagueSlice'
import { isLeagueListKnown } from './selectors'
import type { LeagueState } from './types'

const {
  GET_LEAGUE_POINTS_SUCCESS,
  GET_LEAGUE_SETTINGS_SUCCESS,
  GET_LEAGUE_STANDINGS_SUCCESS,
  GET_TOP_FREE_AGENTS_PENDING,
  GET_TOP_FREE_AGENTS_SUCCESS,
  GET_USER_LEAGUES_SUCCESS,
} = leagueActions

/**
 * Runs the actions in order, each on the result of the one before; an undefined state stands for
 * the initial one.
 */
const after = (
  state: LeagueState | undefined,
  ...actions: { type: string; payload?: unknown }[]
): LeagueState => actions.reduce<LeagueState>(leagueReducer, state ?? getInitialLeagueState())

/**
 * League 3 belongs to another game than the listed leagues, so each such reply also carries one
 * league that should end up among the previous ones.
 */
const userLeagues = (...leagueIds: string[]) => ({
  type: GET_USER_LEAGUES_SUCCESS,
  payload: {
    leaguesResponse: sampleReply(
      {
        '102024': [sampleLeague('3', { gameId: '102024' })],
        [currentGameId]: leagueIds.map((leagueId) => sampleLeague(leagueId)),
      },
      { leagueIds },
    ),
  },
})

/**
 * The week is sent as text on purpose, so that a later test can expect the number 2.
 */
const settings = {
  type: GET_LEAGUE_SETTINGS_SUCCESS,
  payload: {
    settingsResponse: sampleReply({
      [currentGameId]: [sampleLeague('7', { settings: { startWeek: '2' } })],
    }),
  },
}

const points = {
  type: GET_LEAGUE_POINTS_SUCCESS,
  payload: {
    params: { leagueId: '7', season: '2025', week: 3 },
    response: {
      data: [
        { relationships: { team: { data: { id: '1' } } }, attributes: { activePoints: 91.5 } },
      ],
    },
  },
}

/**
 * Extra `params` choose the variant under test, such as `bustCache` or the `gameId` of a past
 * season.
 */
const standings = (league: Readonly<Record<string, unknown>>, params: object = {}) => ({
  type: GET_LEAGUE_STANDINGS_SUCCESS,
  payload: {
    params: { leagueId: '7', ...params },
    standingsResponse: sampleReply({ [currentGameId]: [league] }),
  },
})

/**
 * Shared by the tests below, which therefore depend on the reducer never changing a state in
 * place.
 */
const loaded = after(undefined, userLeagues('7', '8'), settings, points)

test('the user’s leagues are read, with texts converted to numbers', () => {
  expect(loaded.leagues?.['7']).toMatchObject({
    id: '7',
    maxTeams: 10,
    season: '2025',
    teams: { 1: { managerUserId: '1', stats: { season: { 2025: { rank: 3, record: '4-2-0' } } } } },
  })
  expect(loaded.users?.['1']).toMatchObject({ name: 'Ann', leagueIds: ['7', '8'] })
  expect(Object.keys(loaded.previousLeagues ?? {})).toEqual(['3'])
})

test('reloading the list removes leagues that the user left, and keeps the others’ details', () => {
  // League 8 is missing from the second list and must go. League 7 stays, and its start week and
  // week 3 points came from other replies, so they show whether details survive.
  const { leagues } = after(loaded, userLeagues('7'))
  expect(Object.keys(leagues ?? {})).toEqual(['7'])
  expect(leagues?.['7']?.settings?.startWeek).toBe(2)
  expect(leagues?.['7']?.teams['1']?.stats).toMatchObject({
    season: { 2025: { rank: 3 } },
    week: { 2025: { 3: { pts: 91.5 } } },
  })
})

test('a reply with the same data leaves the slice unchanged', () => {
  const action = userLeagues('7', '8')
  // The first pass is needed because `loaded` ends with the status of another action. Only the
  // second pass can leave everything as it was. Points don't touch `status`, so they can be
  // compared with `loaded` directly.
  const state = after(loaded, action)
  expect(after(state, action)).toBe(state)
  expect(after(loaded, points)).toBe(loaded)
})

test.each([
  ['without a payload', undefined],
  ['with an empty payload', {}],
])('a successful reply %s changes nothing', (_name, payload) => {
  // Not even `status` may move, since the reply lacks the `leaguesResponse` that this operation
  // needs.
  expect(after(loaded, { type: GET_USER_LEAGUES_SUCCESS, payload })).toBe(loaded)
})

test('fields with the wrong type keep their old values', () => {
  // Each field has a type that can't be read as the expected one: an object for a name, text for a
  // list and for settings, a number for teams.
  const broken = sampleLeague('7', {
    name: {},
    leagueManagerUserIds: 'x',
    settings: 'none',
    teams: 5,
  })
  const { leagues } = after(loaded, standings(broken))
  expect(leagues?.['7']).toEqual(loaded.leagues?.['7'])
})

test('without `bustCache`, teams missing from standings stay; past seasons are kept apart', () => {
  // The reply holds team 2 alone, while the loaded league has team 1. Merging gives both, and
  // `bustCache` leaves just team 2.
  const other = sampleLeague('7', { teams: { 2: sampleTeam('2', '5') } })
  const teamIds = (state: LeagueState) => Object.keys(state.leagues?.['7']?.teams ?? {})
  expect(teamIds(after(loaded, standings(other)))).toEqual(['1', '2'])
  expect(teamIds(after(loaded, standings(other, { bustCache: true })))).toEqual(['2'])

  // The `gameId` of another season sends the reply to the history, stored by game and then league,
  // and the current leagues keep their identity.
  const past = after(loaded, standings(other, { gameId: '102024' }))
  expect(past.leagues).toBe(loaded.leagues)
  expect(past.leagueHistory).toHaveProperty('102024.leagues.7.teams.2.name', 'Team 2')
})

test('after a save, a team keeps what standings lack, unless its manager has left', () => {
  // First gives team 1 a trade count, which the later standings leave out.
  const counted = sampleLeague('7', {
    teams: { 1: sampleTeam('1', '1', { proposedTradeCount: '2' }) },
  })
  const state = after(loaded, standings(counted))
  // Replays standings for team 1 with the given manager. The same manager keeps the count of 2 and
  // the week's points; an empty manager id means the manager has left, and the count goes.
  const teamOf = (managerUserId: string) => {
    const league = sampleLeague('7', { teams: { 1: sampleTeam('1', managerUserId) } })
    return after(state, standings(league, { bustCache: true })).leagues?.['7']?.teams['1']
  }
  expect(teamOf('1')).toMatchObject({
    proposedTradeCount: 2,
    stats: { week: { 2025: { 3: { pts: 91.5 } } } },
  })
  expect(teamOf('')).not.toHaveProperty('proposedTradeCount')
})

test('teams that a reply’s divisions don’t list have left the league', () => {
  // `listed` is what the division says, and `sent` is which teams the reply includes. Keeping them
  // apart lets a reply be partial.
  const league = (listed: string[], ...sent: string[]) =>
    standings(
      sampleLeague('7', {
        divisions: { 1: { divisionId: '1', teamIds: listed } },
        teams: Object.fromEntries(sent.map((id) => [id, sampleTeam(id, id)])),
      }),
    )
  const whole = after(loaded, league(['1', '2', '3'], '1', '2', '3'))
  const teamIds = (state: LeagueState) => Object.keys(state.leagues?.['7']?.teams ?? {})
  // Team 2 is no longer listed, so it is removed.
  expect(teamIds(after(whole, league(['1', '3'], '1', '3')))).toEqual(['1', '3'])
  // Only team 2 is sent, but all three are listed, so the absence of 1 and 3 doesn't count as
  // leaving.
  expect(teamIds(after(whole, league(['1', '2', '3'], '2')))).toEqual(['1', '2', '3'])
})

test('a team’s projections for one week keep those for the others', () => {
  const projected = (week: number, pts: number) => {
    const projectedStats = { week: { 2025: { [week]: { pts } } } }
    const team = { ...sampleTeam('1', '5'), projectedStats }
    return standings(sampleLeague('7', { teams: { 1: team } }))
  }
  // Week 7 is sent twice around week 8: its 98 becomes 99, while the 105 of week 8 stays.
  const { leagues } = after(loaded, projected(7, 98), projected(8, 105), projected(7, 99))
  expect(leagues?.['7']?.teams['1']?.projectedStats?.week).toMatchObject({
    2025: { 7: { pts: 99 }, 8: { pts: 105 } },
  })
})

test('points of an unknown league add the league', () => {
  const { leagues } = after(undefined, points)
  expect(leagues?.['7']?.teams['1']?.stats.week).toEqual({ 2025: { 3: { pts: 91.5 } } })
})

test('deleting an unknown league keeps the others; an unknown team’s swaps are ignored', () => {
  const deleted = after(loaded, {
    type: leagueActions.DELETE_LEAGUE_SUCCESS,
    payload: { leagueId: '99' },
  })
  // Compares `leagues` and not the whole state, because the action may still change `status`.
  expect(deleted.leagues).toBe(loaded.leagues)

  const payload = { params: { leagueId: '7', teamId: '99' }, response: { data: [{ id: '5' }] } }
  const type = leagueActions.GET_TEAM_AUTO_SWAP_PLAYERS_SUCCESS
  expect(after(loaded, { type, payload })).toBe(loaded)
})

test('errors are stored by id or as a list, and can be cleared', () => {
  // One payload serves both failures: joining stores messages by error id, while editing divisions
  // keeps the list as sent.
  const payload = { data: { errors: [{ id: 'USER_OVER_MAX_TEAMS', message: 'Too many' }] } }
  const fail = (type: string) => after(loaded, { type, payload }).errors
  expect(fail(leagueActions.JOIN_LEAGUE_FAILURE)).toEqual({ USER_OVER_MAX_TEAMS: 'Too many' })
  expect(fail(leagueActions.EDIT_DIVISIONS_FAILURE)).toEqual(payload.data.errors)
  expect(after(loaded, { type: leagueActions.PURGE_ERRORS }).errors).toBeNull()
})

test('loading top free agents leaves the status pending until a return to the foreground', () => {
  const state = after(
    loaded,
    { type: GET_TOP_FREE_AGENTS_PENDING },
    {
      type: GET_TOP_FREE_AGENTS_SUCCESS,
      payload: {
        params: { leagueId: '7' },
        response: sampleReply({
          [currentGameId]: [
            sampleLeague('7', { searchResults: { topFreeAgents: { playerIds: ['9', 8] } } }),
          ],
        }),
      },
    },
  )
  // The player id sent as the number 8 is stored as text, like the other.
  expect(state.topFreeAgents).toEqual({ 7: ['9', '8'] })
  expect(state.status).toBe(GET_TOP_FREE_AGENTS_PENDING)
  expect(after(state, { type: appStateActions.FOREGROUND }).status).toBe(
    leagueActions.GET_TOP_FREE_AGENTS_FAILURE,
  )
})

test('the directory’s next page is added to the list, and a new first page replaces it', () => {
  // The id 'missing' has no matching published league, so it must be skipped and not produce an
  // empty entry.
  const page = (offset: string, ...ids: string[]) => ({
    type: leagueActions.GET_LEAGUE_DIRECTORY_SUCCESS,
    payload: sampleReply(
      { [currentGameId]: [] },
      {
        publishedLeagues: Object.fromEntries(
          ids.map((id) => [id, { leagueId: id, maxTeams: '12' }]),
        ),
        searchResults: {
          registrationLeagueDirectory: {
            params: { offset, filterIdp: '1', filterWinnersLeague: '0' },
            publishedLeagueIds: [...ids, 'missing'],
            totalPublishLeagueCount: '3',
          },
        },
      },
    ),
  })
  const state = after(undefined, page('0', '5'), page('1', '4', '6'))
  expect(state.joinableLeagues?.map(({ id }) => id)).toEqual(['5', '4', '6'])
  // The sample leagues have no draft type, so 'live' shows the default, and '12' is read as a
  // number.
  expect(state.joinableLeagues?.[0]).toMatchObject({ draftType: 'live', maxTeams: 12 })
  expect(state.searchParams).toMatchObject({ filterIdp: 1, filterWinnersLeague: false, offset: 1 })
  expect(after(state, page('0', '9')).joinableLeagues).toHaveLength(1)
})

test('signing in keeps the leagues that a visitor has opened, but not their list', () => {
  const state = after(loaded, { type: userActions.LOGIN_SUCCESS })
  expect(state.leagues).toBe(loaded.leagues)
  // The list counts as known before sign-in and as unknown after it, although the same leagues are
  // still held.
  expect([loaded, state].map(isLeagueListKnown)).toEqual([true, false])
})

test('signing out removes the user’s leagues', () => {
  const state = after(loaded, { type: leagueActions.PURGE_ALL })
  // `loaded` has no season map, join links or history, which a purge would keep, so only the
  // cleared members and `status` remain.
  expect(state).toEqual({
    errors: null,
    joinableLeagues: null,
    joinedLeagueId: null,
    status: leagueActions.PURGE_ALL,
    topFreeAgents: null,
  })
})
