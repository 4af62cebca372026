/*
 * Tests the player statistics reducer by feeding it success actions and comparing the resulting
 * maps. Small builders wrap lines of statistics in the nested shape of a reply, and `after` runs
 * actions in order from the initial state. Checks with `toBe` demand the very same state object,
 * which shows that a reply without news changes nothing. The feature flag is mocked, since it
 * decides whether weekly statistics are taken at all.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { leagueActions } from '@/store/actionTypes/league'
import { playerActions } from '@/store/actionTypes/player'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import type { AppAction } from '@/store/types'
import { getInitialPlayerStatsState, playerStatsReducer } from './playerStatsSlice'
import type { PlayerStatsState } from './types'

const isKeyEnabled = jest.spyOn(FeatureService.shared, 'isKeyEnabled')
// The last test turns the flag on, so it is set to off again before each test.
beforeEach(() => isKeyEnabled.mockReturnValue(false))

const envelope = (game: object) => ({ games: { 9: game } })
/**
 * Builds `week` → season → week → line: week 5 with { 14: 12 } gives { week: { 2026: { 5: { 14: 12
 * } } } }.
 */
const inWeek = (week: number, line: object) => ({ week: { 2026: { [week]: line } } })

const weekStats = (week: number, lines: Readonly<Record<string, object>>): AppAction => {
  const players = Object.entries(lines).map(([id, line]) => [id, { stats: inWeek(week, line) }])
  const game = { players: Object.fromEntries(players), state: { statUpdateId: '81' } }
  return {
    type: playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS,
    payload: { params: { season: '2026', week }, statsResponse: envelope(game) },
  }
}

/**
 * Gives each listed player the same line, { 14: 40 }, so the tests can concentrate on who is in
 * the reply.
 */
const projections = (week: number, ...playerIds: string[]): AppAction => ({
  type: playerStatsActions.GET_PLAYER_STATS_WEEK_PROJECTED_STATS_SUCCESS,
  payload: {
    params: { season: '2026', week },
    projectedStatsResponse: envelope({
      players: Object.fromEntries(
        playerIds.map((id) => [id, { projectedStats: inWeek(week, { 14: 40 }) }]),
      ),
    }),
  },
})

const after = (...actions: AppAction[]): PlayerStatsState =>
  actions.reduce(playerStatsReducer, getInitialPlayerStatsState())

test('each player’s statistics of a week are replaced, and other weeks, seasons and players stay', () => {
  // Season totals lie under the key `season`, beside the keys of the seasons with weeks, and must
  // survive a weekly reply.
  const before: PlayerStatsState = {
    ...getInitialPlayerStatsState(),
    stats: { 2026: { 4: { a: { 14: 9 } } }, season: { 2025: { a: { 14: 900 } } } },
  }
  // The second reply has only player a. His line is replaced as a whole, so statistic 13
  // disappears, while b keeps his from the first reply.
  const actions = [
    weekStats(5, { a: { 13: 2, 14: 11 }, b: { 14: 3 } }),
    weekStats(5, { a: { 14: 12 } }),
  ]
  const state = actions.reduce(playerStatsReducer, before)
  expect(state.stats).toEqual({
    2026: { 4: { a: { 14: 9 } }, 5: { a: { 14: 12 }, b: { 14: 3 } } },
    season: { 2025: { a: { 14: 900 } } },
  })
  expect(state.statUpdateId).toBe('81')
})

// The last column says whether the state must remain the same object. The case with fewer
// statistics fails if only the new line's ids are compared.
test.each([
  ['the same statistics', { 14: 12 }, true],
  ['one more statistic', { 14: 12, 15: 1 }, false],
  ['a corrected statistic', { 14: 10 }, false],
  ['one statistic fewer', {}, false],
])('a live reply with %s leaves the slice unchanged: %s', (_, line, stays) => {
  const state = after(weekStats(5, { a: { 14: 12 }, b: { 14: 1 } }))
  const next = playerStatsReducer(state, weekStats(5, { a: line, b: { 14: 1 } }))
  expect(next === state).toBe(stays)
  expect(next.stats?.[2026]?.[5]?.a).toEqual(line)
})

test('statistics stay if a live reply has none, but not if it has only another week’s', () => {
  const state = after(weekStats(5, { a: { 14: 12 }, b: { 14: 1 } }))
  // Player a has no weeks at all, so his held line stays. Player b has weeks but not week 5, so
  // his line becomes empty, and his line for week 4 isn't taken.
  const players = { a: { stats: {} }, b: { stats: inWeek(4, { 14: 3 }) } }
  const { stats } = playerStatsReducer(state, {
    type: playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS,
    payload: { params: { season: '2026', week: 5 }, statsResponse: envelope({ players }) },
  })
  expect(stats).toEqual({ 2026: { 5: { a: { 14: 12 }, b: {} } } })
})

// Projections replace the whole week, unlike live statistics, which keep players who are missing
// from the reply.
test('players missing from a new projection have none for that week', () => {
  const { projectedStats } = after(
    projections(4, 'a', 'b'),
    projections(5, 'a', 'b'),
    projections(5, 'a'),
  )
  const both = { a: { 14: 40 }, b: { 14: 40 } }
  expect(projectedStats).toEqual({ 2026: { 4: both, 5: { a: { 14: 40 } } } })
})

test('an empty reply leaves the projections unchanged', () => {
  const state = after(projections(5, 'a'))
  // Without a game in the reply there is nothing to read, so the week's held projections aren't
  // emptied.
  const payload = { params: { season: '2026', week: 5 }, projectedStatsResponse: { games: {} } }
  expect(playerStatsReducer(state, { ...projections(5), payload })).toBe(state)
})

test('a profile adds the player’s own and the league’s statistics to the loaded ones', () => {
  const { advancedStats, stats } = after(weekStats(5, { a: { 13: 2, 14: 11 } }), {
    type: playerActions.GET_PLAYER_DETAILS_SUCCESS,
    payload: {
      leagueId: '7',
      playerDetailsResponse: envelope({
        players: { a: { advanced: inWeek(5, { targets: 4 }), stats: inWeek(5, { 14: 12 }) } },
      }),
      leaguePlayerDetailsResponse: envelope({
        leagues: { 7: { players: { a: { stats: inWeek(5, { pts: 1.2 }) } } } },
      }),
    },
  })
  // Three sources meet in one line: 13 stays from the weekly reply, 14 goes from 11 to 12 with the
  // player's own statistics, and `pts` comes from the league.
  expect(stats?.[2026]?.[5]?.a).toEqual({ 13: 2, 14: 12, pts: 1.2 })
  expect(advancedStats?.[2026]?.[5]?.a).toEqual({ targets: 4 })
})

test('the server’s points are added; with their flag on, weekly statistics are ignored', () => {
  const resource = (playerId: string, points: number, week = 5) => ({
    type: 'player-week-points',
    attributes: { playerId, points, week },
  })
  // Points name a person, not a player id, so this reply has to come before them to link 'person
  // a' to 'a'.
  const everybody = {
    data: [{ id: 'person a', attributes: { legacyIds: { vuzazadPlayerId: 'a' } } }],
  }
  const state = after(
    weekStats(5, { a: { 14: 12 } }),
    { type: playerActions.GET_PLAYERS_V3_SUCCESS, payload: everybody },
    {
      type: leagueActions.GET_LEAGUE_POINTS_SUCCESS,
      payload: {
        params: { leagueId: '7', season: '2026', week: 5 },
        response: {
          included: [
            resource('person a', 7, 4),
            resource('person a', 12.5),
            resource('stranger', 3),
          ],
        },
      },
    },
  )
  // Only 12.5 arrives. The points for week 4, where no line is held, and those of a person without
  // a known player id leave no trace.
  expect(state.stats).toEqual({ 2026: { 5: { a: { 14: 12, pts: 12.5 } } } })
  isKeyEnabled.mockReturnValue(true)
  expect(playerStatsReducer(state, weekStats(5, { a: { 14: 50 } }))).toBe(state)
})
