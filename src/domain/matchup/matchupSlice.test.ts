/*
 * Runs the matchup reducer on sequences of actions and checks the resulting slice. The helpers
 * build replies in the server's shape, and `after` folds them over the initial state, so the order
 * of its arguments is the order of loading.
 */
import { matchupActions } from '@/store/actionTypes/matchup'
import { userActions } from '@/store/actionTypes/user'
import type { AppAction } from '@/store/types'
import { getInitialMatchupState, matchupReducer } from './matchupSlice'

const { GET_GAME_MATCHUP_RECAP_SUCCESS, GET_GAME_MATCHUP_SUCCESS } = matchupActions

/**
 * The team id is a number here but text in the replies, so the recap tests also cover matching
 * across the two types.
 */
const params = { leagueId: '7', teamId: 2, week: 5 }

const matchups = (sent: object, league: object = { season: '2026' }): AppAction => ({
  type: GET_GAME_MATCHUP_SUCCESS,
  payload: {
    params,
    response: { games: { 9: { leagues: { 7: { ...league, matchups: sent } } } } },
  },
})

const recap = (text: string): AppAction => ({
  type: GET_GAME_MATCHUP_RECAP_SUCCESS,
  payload: { params, response: { paragraphs: [{ text }] } },
})

const after = (...actions: AppAction[]) => actions.reduce(matchupReducer, getInitialMatchupState())

/**
 * Team 2, the team in `params`, plays away in this one, so recaps land here and not on `second`.
 */
const first = { awayTeam: { teamId: '2' }, homeTeam: { teamId: '1' }, week: '5' }
const second = { awayTeam: { teamId: '3' }, week: '5' }

test('matchups are stored by league and week, even without a home team, season or week', () => {
  // The empty league object replaces the default season, which leads to "2021". Matchup 13 has no
  // fields at all and is filed under week -1.
  const { teamMatchups } = after(matchups({ 11: first, 12: second, 13: {} }, {}))
  expect(teamMatchups?.[7]?.[5]).toMatchObject([
    { awayTeamId: '2', homeTeamId: '1', id: { season: '2021', teamId: '1', week: 5 } },
    { awayTeamId: '3', id: { teamId: '3' }, matchupId: '12' },
  ])
  expect(teamMatchups?.[7]?.[-1]).toMatchObject([{ id: { teamId: '', week: -1 } }])
})

test('a reloaded matchup keeps its recap and its place in the list', () => {
  const renamed = { ...first, bracketTitle: 'Final' }
  // The first recap finds no matchup and is dropped. The second is stored on matchup 11, and the
  // last reply brings a new title but no recap and doesn't mention matchup 12.
  const { teamMatchups } = after(
    recap('too early'),
    matchups({ 11: first, 12: second }),
    recap('A close one.'),
    matchups({ 11: renamed }),
  )
  expect(teamMatchups?.[7]?.[5]).toMatchObject([
    { bracketTitle: 'Final', matchupRecap: { paragraphs: [{ text: 'A close one.' }] } },
    { matchupId: '12', matchupRecap: null },
  ])
})

test.each([
  ['the same matchups', matchups({ 11: first })],
  ['the same recap', recap('A close one.')],
])('loading %s again leaves the slice unchanged', (_, action) => {
  const state = after(matchups({ 11: first }), action)
  // The clone has equal values in new objects, so `toBe` holds only if the reducer compares
  // contents and returns the state it was given.
  expect(matchupReducer(state, structuredClone(action))).toBe(state)
})

test('signing in removes the previous user’s matchups', () => {
  expect(after(matchups({ 11: first }), { type: userActions.LOGIN_SUCCESS })).toEqual({
    errors: null,
    status: matchupActions.START,
    teamMatchups: {},
  })
})
