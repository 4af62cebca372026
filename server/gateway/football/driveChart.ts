import { ballPlace } from '../../season/games'
import { FULL_TIME, HALF, type Play, type Side } from '../../season/plays'
import { STAT_IDS, type StatName } from '../../season/statIds'
import type { Game, Season, StatLine } from '../../season/types'
import { found } from '../found'
import type { FootballCall, FootballReplies } from './call'
import { gamesAsked } from './games'

const QUARTER = HALF / 2
const QUARTERS = ['Q1', 'Q2', 'Q3', 'Q4', 'OVERTIME']

type Told = (name: string, amount: (stat: StatName) => number) => string

/** What a player's credits in a play say of it; the first that fits names the play. */
const PLAYS: ReadonlyArray<readonly [StatName, type: string, told: Told]> = [
  ['timesSacked', 'SACK', (name) => `${name} is sacked`],
  ['interceptionsThrown', 'PASS', (name) => `${name} is intercepted`],
  ['incompletions', 'PASS', (name) => `${name} passes incomplete`],
  ['completions', 'PASS', (name, amount) => `${name} passes for ${amount('passYards')} yards`],
  ['rushAttempts', 'RUSH', (name, amount) => `${name} runs for ${amount('rushYards')} yards`],
  ['extraPointsMade', 'XP_KICK', (name) => `${name} kicks the extra point`],
  ['extraPointsMissed', 'XP_KICK', (name) => `${name} misses the extra point`],
  ['twoPointConversions', 'PAT2', (name) => `${name} scores two more points`],
  ['returnYards', 'KICK_OFF', (name, amount) => `${name} returns ${amount('returnYards')} yards`],
  ...(
    [
      'fieldGoalsTo19',
      'fieldGoalsTo29',
      'fieldGoalsTo39',
      'fieldGoalsTo49',
      'fieldGoalsFrom50',
    ] as const
  ).map((stat) => [stat, 'FIELD_GOAL', (name: string) => `${name} kicks a field goal`] as const),
]

const amountIn = (line: StatLine) => (stat: StatName) => line[STAT_IDS[stat]] ?? 0

const describe = (season: Season, { credits, down }: Play) => {
  for (const [stat, type, told] of PLAYS) {
    const credit = credits.find(({ stats }) => amountIn(stats)(stat) > 0)
    if (!credit) continue
    const player = season.player(credit.playerId)
    const name = player ? `${player.firstName[0]}. ${player.lastName}` : ''
    return { playDescription: told(name, amountIn(credit.stats)), playType: type }
  }
  return down === 4
    ? { playDescription: 'Punt', playType: 'PUNT' }
    : { playDescription: 'Kickoff', playType: 'KICK_OFF' }
}

const clockAt = (second: number) => {
  const quarter = Math.min(QUARTERS.length - 1, Math.floor(second / QUARTER))
  const end = quarter > 3 ? FULL_TIME + 600 : (quarter + 1) * QUARTER
  const [minutes, seconds] = [Math.floor((end - second) / 60), (end - second) % 60]
  return {
    quarter: QUARTERS[quarter],
    clockTime: [minutes, seconds].map((part) => String(part).padStart(2, '0')).join(':'),
  }
}

const SCORES: Readonly<Record<number, string>> = { 2: 'SAFETY', 3: 'FIELD_GOAL', 6: 'TOUCHDOWN' }

/** A game as it was played so far: every play, the drives and the scores. */
const chartOf = ({ season }: FootballCall, game: Game) => {
  const teamId = (side: Side) =>
    season.club(side === 'home' ? game.homeAbbreviation : game.awayAbbreviation).id
  const score = { home: 0, away: 0 }
  let drive = 0
  const plays = season.playsSoFar(game).map((play, index, all) => {
    const before = all[index - 1]
    const isNewDrive = play.down === 1 && (before?.side !== play.side || before.down === 0)
    if (isNewDrive) drive += 1
    score.home += play.points.home
    score.away += play.points.away
    const scorer = (['home', 'away'] as const).find((side) => play.points[side] > 0)
    return {
      playId: index + 1,
      playSequenceNumber: index + 1,
      ...clockAt(before?.endsAt ?? 0),
      ...describe(season, play),
      down: play.down,
      yardsRemaining: play.yardsToGo,
      yardLine: ballPlace(game, { possession: play.side, situation: play }),
      driveSequence: drive,
      playScored: scorer !== undefined,
      scoringTeamId: scorer ? teamId(scorer) : null,
      stats: [],
      teamId: teamId(play.side),
      points: scorer ? play.points[scorer] : 0,
      homeScore: score.home,
      awayScore: score.away,
    }
  })

  const drives = Array.from({ length: drive }, (_, index) =>
    plays.filter(({ down, driveSequence }) => driveSequence === index + 1 && down > 0),
  ).flatMap((list, index) => {
    const [first, last] = [list[0], list.at(-1)]
    if (!first || !last) return []
    return {
      sequence: index + 1,
      teamId: first.teamId,
      plays: list.length,
      startedClock: first.clockTime,
      startedQuarter: first.quarter,
      startedYardLine: first.yardLine,
      endedClock: last.clockTime,
      endedQuarter: last.quarter,
      endedYardLine: last.yardLine,
      endedWithScore: last.playScored,
    }
  })

  const scoringSummaries = plays
    .filter(({ points }) => SCORES[points])
    .map((play, index) => ({
      sequence: index + 1,
      awayScore: play.awayScore,
      clockTime: play.clockTime,
      homeScore: play.homeScore,
      playDescription: play.playDescription,
      quarter: play.quarter,
      scoreType: SCORES[play.points],
      scoringPlayId: play.playId,
      scoringTeamId: play.scoringTeamId,
    }))
  return { gameId: game.id, offset: plays.length, drives, plays, scoringSummaries }
}

const driveChart = (call: FootballCall) => chartOf(call, found(gamesAsked(call)))

/** The latest plays as events; `offset` is where the last answer ended. */
const timeline = (call: FootballCall) => {
  const { gameId, plays } = chartOf(call, found(gamesAsked(call)))
  const offset = call.fields.integer('offset', 0, [0, Infinity])
  const wanted = call.asked('eventType')
  const isWanted = !wanted.length || wanted.includes('PlayPublished')
  const events = isWanted
    ? plays.slice(offset).map((play) => ({ type: 'PlayPublished', ...play }))
    : []
  return {
    data: [{ gameId, offset: plays.length, events }],
    pagination: { limit: events.length },
  }
}

export const DRIVE_CHARTS: FootballReplies = {
  '/stats/live/drive-chart/{gameId}': driveChart,
  '/stats/live/game-timeline/{gameId}': timeline,
}
