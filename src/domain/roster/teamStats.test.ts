import type { GameState } from '@/domain/game/gameSlice'
import type { ScoringConfig } from '@/domain/points/types'
import type { QorGame } from '@/domain/qor/types'
import { getScoringConfig } from '../points/scoringConfig'
import { entry, rosterSlots, sampleSettings } from './sampleRoster'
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

const players = {
  passer: { playerId: 'passer', position: 'QB', qorTeamId: '1' },
  back: { playerId: 'back', position: 'RB', qorTeamId: '2' },
  resting: { playerId: 'resting', position: 'RB', qorTeamId: '3' },
  sub: { playerId: 'sub', position: 'RB', qorTeamId: '1' },
}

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

interface Week {
  readonly games?: readonly QorGame[]
  readonly roster?: readonly RosterPlayerSlot[]
  readonly settings?: object
  readonly week?: number
}

const stats = {
  2026: {
    15: { passer: { 15: 1 }, back: { 15: 2 }, sub: { 15: 5 } },
    16: { passer: { 15: 1 }, back: { 15: 1 }, sub: { 15: 1 } },
  },
}

const weekOf = ({ games = [over, over], roster = full, settings = {}, week = 15 }: Week) => {
  const leagueSettings = sampleSettings({ scoring: { stats: { 15: '6', 99: '3' } }, ...settings })
  const gameState: GameState = {
    status: '',
    vuzazad: { currentWeek: 15, isWeekGamesStarted: true },
    vuzazadConfig: gameConfig,
  }
  const scoringConfig: ScoringConfig = getScoringConfig({ gameConfig, leagueSettings })
  return getTeamStats({
    gameState,
    id: { leagueId: '7', season: '2026', teamId: '1', week },
    leagueSettings,
    playerState: { players },
    playerStatsState: { stats, status: '' },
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

test('the starters’ points make the team’s, and the minutes that are left are theirs', () => {
  expect(weekOf({ games: [running, toCome] })).toMatchObject({
    activeGames: true,
    isWeekOver: false,
    minutesRemaining: 10 + 60,
    minutesTotal: 4 * 60,
    otherWeek: null,
    points: { actual: 18, projected: 0 },
    pregame: false,
  })
})

const withGap = full.filter(({ playerId }) => playerId !== 'back')

test.each<[string, Week, boolean]>([
  ['all starters have played', {}, true],
  ['one still plays', { games: [over, running] }, false],
  ['a place can still be filled', { games: [over, toCome], roster: withGap }, false],
  ['an empty place can’t be filled any more', { games: [over, running], roster: withGap }, true],
  [
    'the league locked with the first game',
    { games: [over, toCome], roster: withGap, settings: { rosterLockType: 'first_game' } },
    true,
  ],
  ['the week is past', { games: [toCome, toCome], week: 14 }, true],
  ['the week is to come', { week: 17 }, false],
])('a team’s week is over: %s', (_, week, isOver) => {
  expect(weekOf(week).isWeekOver).toBe(isOver)
})

test('a matchup over two weeks brings the points of its other week, once that has come', () => {
  const settings = { playoffSegmentSize: 'two', playoffsStartWeek: '14', playoffsEndWeek: '17' }
  expect(weekOf({ settings, week: 14 })).toMatchObject({
    otherWeek: 15,
    otherWeekPoints: { actual: 18 },
  })
  expect(weekOf({ settings, week: 16 }).otherWeek).toBeNull()
})

test('a matchup over two weeks is decided by both, once both are over', () => {
  const settings = { playoffSegmentSize: 'two', playoffsStartWeek: '14', playoffsEndWeek: '17' }
  const finalOf = (week: Week) => weekOf({ settings, ...week }).finalPoints
  const [first, second] = [{ week: 14 }, { week: 15 }]
  const running = { games: [over, toCome] }
  expect([finalOf({ ...running, ...first }), finalOf({ ...running, ...second })]).toEqual([
    null,
    null,
  ])
  expect([finalOf(first), finalOf(second)]).toEqual([expect.any(Number), expect.any(Number)])
  expect(weekOf({ week: 14 }).finalPoints).toEqual(expect.any(Number))
})

test('the scoring stays the very same record until the league’s rules change', () => {
  const leagueSettings = sampleSettings()
  const config = getScoringConfig({ gameConfig, leagueSettings })
  expect(getScoringConfig({ gameConfig, leagueSettings })).toBe(config)
  expect(getScoringConfig({ gameConfig, leagueSettings: sampleSettings() })).not.toBe(config)
})
