/*
 * Checks a team's points, remaining minutes and the end of its week and matchup against a small
 * made-up season. `weekOf` builds the whole state from a few options and returns the team's stats,
 * so each case names only what differs. The current week is 15 throughout, which makes 14 past and
 * 16 and 17 future. Expected points come from touchdowns at 6 points each.
 */
import type { GameState } from '@/domain/game/gameSlice'
import type { ScoringConfig } from '@/domain/points/types'
import type { QorGame } from '@/domain/qor/types'
import { entry, rosterSlots, sampleSettings } from '@/testing/league/sampleRoster'
import { getScoringConfig } from '../points/scoringConfig'
import { getTeamStats } from './teamStats'
import type { RosterPlayerSlot } from './types'

const touchdown = {
  abbr: 'TD',
  groupName: undefined,
  id: '15',
  isBonus: false,
  name: 'Touchdowns',
  positionCategory: 'O',
  scoringType: 'points',
  shortName: 'TD',
}
const gameConfig = { positionCategories: {}, rosterSlots, stats: { 15: touchdown } }

/**
 * `passer` and `sub` share a team. `unknown`, who is in the roster below, is left out here, so he
 * has a slot but no data.
 */
const players = {
  passer: { playerId: 'passer', position: 'QB', qorTeamId: '1' },
  back: { playerId: 'back', position: 'RB', qorTeamId: '2' },
  resting: { playerId: 'resting', position: 'RB', qorTeamId: '3' },
  sub: { playerId: 'sub', position: 'RB', qorTeamId: '1' },
}

/**
 * Four starters and one bench player. The five touchdowns of `sub` in week 15 must not show up in
 * the team's points.
 */
const full = [
  entry('1', 'passer'),
  entry('2', 'back'),
  entry('2', 'resting'),
  entry('5', 'unknown'),
  entry('20', 'sub'),
]

const over: QorGame = { gameStatus: 'post_game' }
const running: QorGame = { gameStatus: 'active_game', gameClock: 'Q4 10:30' }
const toCome: QorGame = { gameStatus: 'pre_game' }

/**
 * What a case can change; `weekOf` fills in the rest.
 */
interface Week {
  readonly games?: readonly QorGame[]
  readonly hasBegun?: boolean
  readonly hasEnded?: boolean
  readonly roster?: readonly RosterPlayerSlot[]
  readonly settings?: object
  readonly week?: number
}

/**
 * In week 15 the starters have 1 + 2 touchdowns, so 3 * 6 = 18 points. Week 14 has 1 * 6 = 6.
 */
const stats = {
  2026: {
    14: { passer: { 15: 1 } },
    15: { passer: { 15: 1 }, back: { 15: 2 }, sub: { 15: 5 } },
    16: { passer: { 15: 1 }, back: { 15: 1 }, sub: { 15: 1 } },
  },
}

/**
 * Week 15 is projected at (2 + 3) * 6 = 30 points and week 14 at 2 * 6 = 12.
 */
const projectedStats = {
  2026: { 14: { passer: { 15: 2 } }, 15: { passer: { 15: 2 }, back: { 15: 3 } } },
}

const weekOf = (of: Week) => {
  // The first game belongs to team 1 and the second to team 2. With two games, team 3 has none, so
  // `resting` adds no minutes.
  const { games = [over, over], hasBegun = true, roster = full, settings = {}, week = 15 } = of
  // Stat 99 has a value in the league but no definition in `gameConfig`.
  const leagueSettings = sampleSettings({ scoring: { stats: { 15: '6', 99: '3' } }, ...settings })
  const gameState: GameState = {
    status: '',
    vuzazad: {
      currentWeek: 15,
      isWeekGamesCompleted: of.hasEnded ?? false,
      isWeekGamesStarted: hasBegun,
    },
    vuzazadConfig: gameConfig,
  }
  const scoringConfig: ScoringConfig = getScoringConfig({ gameConfig, leagueSettings })
  // Games are scheduled for week 15 only. The case's roster replaces the one of its own week, and
  // the others stay full.
  return getTeamStats({
    gameState,
    id: { leagueId: '7', season: '2026', teamId: '1', week },
    leagueSettings,
    playerState: { players },
    playerStatsState: { projectedStats, stats, status: '' },
    qorState: {
      qorGames: Object.fromEntries(
        games.map((game, index) => [
          index,
          { ...game, qorGameId: String(index), awayTeam: { qorTeamId: String(index + 1) } },
        ]),
      ),
      qorSchedule: { 2026: { 15: games.map((_, index) => String(index)) } },
      status: '',
    },
    scoringConfig,
    teamRosterState: {
      teamRosters: { 7: { 1: { 14: full, 15: full, 16: full, [week]: roster } } },
    },
  })
}

// The passer's running game has 10 minutes left and the back's has 60. The total counts all four
// starter slots, even those without a game.
test('a team’s points and remaining minutes are those of its starters', () => {
  expect(weekOf({ games: [running, toCome] })).toMatchObject({
    activeGames: true,
    isWeekOver: false,
    minutesRemaining: 10 + 60,
    minutesTotal: 4 * 60,
    otherWeek: null,
    points: { actual: 18, projected: 30 },
    pregame: false,
  })
})

/**
 * Without `back`, one of the two slots with id 2 is empty, and no starter plays in the second game
 * any more.
 */
const withGap = full.filter(({ playerId }) => playerId !== 'back')

// With the gap, an upcoming second game keeps the week open although the passer is done, because
// somebody could still be put in. Once that game is running, the gap no longer matters.
test.each<[string, Week, boolean]>([
  ['is over if all starters have played', {}, true],
  ['isn’t over if one starter is still playing', { games: [over, running] }, false],
  ['isn’t over if an empty slot can be filled', { games: [over, toCome], roster: withGap }, false],
  ['is over if an empty slot can’t be filled', { games: [over, running], roster: withGap }, true],
  [
    'is over if an empty slot locked with the first game',
    { games: [over, toCome], roster: withGap, settings: { rosterLockType: 'first_game' } },
    true,
  ],
  ['is over if it is in the past', { games: [toCome, toCome], week: 14 }, true],
  ['isn’t over if it is in the future', { week: 17 }, false],
])('a team’s week %s', (_, week, isOver) => {
  expect(weekOf(week).isWeekOver).toBe(isOver)
})

/**
 * Weeks 14 and 15 form one matchup, 16 and 17 the next.
 */
const twoWeeks = { playoffSegmentSize: 'two', playoffsStartWeek: '14', playoffsEndWeek: '17' }

test('a two-week matchup has the other week’s points, unless that week is in the future', () => {
  expect(weekOf({ settings: twoWeeks, week: 14 })).toMatchObject({
    otherWeek: 15,
    otherWeekPoints: { actual: 18 },
  })
  // The other week would be 17, which is after the current one.
  expect(weekOf({ settings: twoWeeks, week: 16 }).otherWeek).toBeNull()
})

// The team has 6 points in week 14 and 18 in week 15. Its projections are 12 and 30.
test.each<[string, Week, object, object]>([
  [
    'before its second week',
    { games: [toCome, toCome], hasBegun: false },
    { actual: 6, projected: 12 },
    { actual: 6, liveProjected: 36, projected: 36 },
  ],
  [
    'during its second week',
    { games: [over, toCome] },
    { actual: 6, projected: 12 },
    { actual: 24, liveProjected: 30, projected: 36 },
  ],
  [
    'after both weeks',
    { hasEnded: true },
    { actual: 24, projected: 42 },
    { actual: 24, liveProjected: 24, projected: 42 },
  ],
])('%s, a matchup includes the other week if that is over', (_name, world, inFirst, inSecond) => {
  // Both weeks are computed from the same state, since each has to include the other only when
  // that one is over.
  const [first, second] = [14, 15].map((week) => weekOf({ ...world, settings: twoWeeks, week }))
  expect(first?.matchupPoints).toMatchObject(inFirst)
  // Before the second week, its own points count as 0, so `actual` is 0 + 6 and `liveProjected` 30
  // + 6. During it, the passer's 6 and the back's projected 18 plus 6 make 30.
  expect(second?.matchupPoints).toEqual(inSecond)
  const isOver = Boolean(world.hasEnded)
  // Both weeks must agree on whether the matchup is over.
  expect([first?.isMatchupOver, second?.isMatchupOver]).toEqual([isOver, isOver])
})

// Callers can compare the config by reference, so equal settings in a new object must give a new
// config.
test('`getScoringConfig` returns the same object until `leagueSettings` is replaced', () => {
  const leagueSettings = sampleSettings()
  const config = getScoringConfig({ gameConfig, leagueSettings })
  expect(getScoringConfig({ gameConfig, leagueSettings })).toBe(config)
  expect(getScoringConfig({ gameConfig, leagueSettings: sampleSettings() })).not.toBe(config)
})
