/*
 * Runs roster replies through `teamRosterReducer` and checks the lineups, marks, errors and
 * counters that result. Most cases load one lineup and then a second one, because marks come from
 * comparing the two. The helpers translate both ways: `reply` and `loaded` turn a short map of
 * players and slots into a server reply, and `weekOf` turns the stored roster back into short
 * texts.
 */
import { matchupActions } from '@/store/actionTypes/matchup'
import { playerActions } from '@/store/actionTypes/player'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { tradeActions } from '@/store/actionTypes/trade'
import type { AppAction } from '@/store/types'
import { getInitialTeamRosterState, teamRosterReducer } from './teamRosterSlice'
import type { TeamRosterState } from './types'

const { EDIT_TEAM_ROSTER_SUCCESS, GET_TEAM_ROSTER_SUCCESS } = teamRosterActions

type Lineup = Readonly<Record<string, string>>

/** `lineup`: player id → slot id. */
const reply = (lineup: Lineup, week = 3, teamId = '1') => {
  // The ids 1 and 20 are slots, and several players may share one, as b and c do.
  const entries = Object.entries(lineup).map(([playerId, rosterSlotId]) => ({
    playerId,
    rosterSlotId,
  }))
  // The extra player has no slot. Since no expected list names him, every case also checks that
  // such entries are dropped.
  const team = { rosters: { [week]: { O: [{ playerId: 'nowhere' }, ...entries] } } }
  return { games: { 9: { leagues: { 7: { teams: { [teamId]: team } } } } } }
}

/**
 * Passing `params` replaces the default week instead of adding to it, so a case that wants `week`
 * must repeat it. The reply itself is for week 3 either way.
 */
const loaded = (type: string, lineup: Lineup, params: object = { week: 3 }): AppAction => ({
  type,
  payload: { params: { leagueId: '7', teamId: '1', ...params }, response: reply(lineup) },
})

const after = (...actions: AppAction[]) =>
  actions.reduce(teamRosterReducer, getInitialTeamRosterState())

/**
 * Joins id and mark, so an unmarked player reads "a" and a swapped one "a swapped". A week that
 * isn't stored gives undefined, not an empty list.
 */
const weekOf = ({ teamRosters }: TeamRosterState, week = 3, teamId = '1') =>
  teamRosters?.[7]?.[teamId]?.[week]?.map(({ playerId, updateType }) =>
    [playerId, updateType].filter(Boolean).join(' '),
  )

const before = loaded(GET_TEAM_ROSTER_SUCCESS, { a: '1', b: '20', c: '20' })
/**
 * Against `before`, a and b trade slots 1 and 20 while c stays, so a mark on c would be wrong.
 */
const swapped = { a: '20', b: '1', c: '20' }

// Each case starts from `before`; the type of the second action and its `params` decide whether
// and how moves are marked. In the last case c has left the roster and d is new, and only d gets a
// mark.
test.each<[string, AppAction, string[]]>([
  [
    'an edit marks both moved players',
    loaded(EDIT_TEAM_ROSTER_SUCCESS, swapped),
    ['a swapped', 'b swapped', 'c'],
  ],
  [
    'the optimizer marks its moves',
    loaded(teamRosterActions.OPTIMIZE_LINEUP_SUCCESS, swapped),
    ['a optimized', 'b optimized', 'c'],
  ],
  ['a plain load marks nobody', loaded(GET_TEAM_ROSTER_SUCCESS, swapped), ['a', 'b', 'c']],
  [
    'a load with `animate` marks moved players',
    loaded(GET_TEAM_ROSTER_SUCCESS, swapped, { animate: true, week: 3 }),
    ['a optimized', 'b optimized', 'c'],
  ],
  [
    'an added player is marked in the week that the app shows next',
    loaded(playerActions.ADD_PLAYER_SUCCESS, { a: '1', b: '20', d: '20' }, { returnWeek: 3 }),
    ['a', 'b', 'd added'],
  ],
])('%s', (_, action, players) => expect(weekOf(after(before, action))).toEqual(players))

test('other weeks and teams stay, and reloading the same roster changes nothing', () => {
  // No league or team is given in `params`, so the roster has to be filed by the ids inside the
  // reply.
  const week4 = { params: { week: 4 }, response: reply({ x: '1' }, 4) }
  const rival = { params: { week: 3 }, response: reply({ y: '1' }, 3, '2') }
  const state = after(
    before,
    { type: GET_TEAM_ROSTER_SUCCESS, payload: week4 },
    { type: matchupActions.GET_GAME_MATCHUP_SUCCESS, payload: rival },
  )
  expect([weekOf(state), weekOf(state, 4), weekOf(state, 3, '2')]).toEqual([
    ['a', 'b', 'c'],
    ['x'],
    ['y'],
  ])
  // Replays the first load. Identity matters here, as an equal copy would count as a change for
  // whatever draws the roster.
  expect(teamRosterReducer(state, before).teamRosters).toBe(state.teamRosters)
})

test('a trade counts as a change, and keeps the status', () => {
  // The trade brings no roster with it. The count of 1 also shows that the plain load before it
  // wasn't counted, and the status is still that of the load.
  const traded = after(before, { type: tradeActions.ACCEPT_TRADE_SUCCESS })
  expect([traded.changeCount, traded.status]).toEqual([1, GET_TEAM_ROSTER_SUCCESS])
})

test('a refused edit keeps the lineup, and its error stays until the next try', () => {
  const failure = { data: { errors: [{ id: 'playerLocked', message: 'His game has started.' }] } }
  const refused = after(before, {
    type: teamRosterActions.EDIT_TEAM_ROSTER_FAILURE,
    payload: failure,
  })
  // The list of errors is stored as a map from id to message.
  expect(refused.errors).toEqual({ playerLocked: 'His game has started.' })
  expect(weekOf(refused)).toEqual(['a', 'b', 'c'])
  const retried = teamRosterReducer(refused, { type: teamRosterActions.EDIT_TEAM_ROSTER_PENDING })
  // The pending action alone clears the error, before any answer arrives.
  expect(retried.errors).toBeNull()
})
