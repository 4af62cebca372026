/*
 * Turns the season's bare plays into told ones, with a text, a type, a clock, a drive and a
 * running score. `tellPlays` goes through a game once, in order, and carries the score and the
 * drive's number from play to play. For each play it asks `describe` for the words and `clockAt`
 * for the time. `pointsIn` works on the bare plays but uses the same clock, so both agree on a
 * play's quarter.
 */
import { twoDigits } from '@/util/numbers'
import { ballPlace } from '../../season/games'
import { shortNameOf } from '../../season/people'
import {
  CONVERSION_SPOT,
  FULL_TIME,
  HALF,
  OVERTIME,
  type Play,
  type Side,
} from '../../season/plays'
import type { Feat, StatName } from '../../season/statIds'
import type { Game, Season } from '../../season/types'

const QUARTER = HALF / 2
/**
 * Indexed from 0 by `clockAt`, so 'Q1' has to stay first.
 */
const QUARTERS = ['Q1', 'Q2', 'Q3', 'Q4', 'OVERTIME'] as const

type Quarter = (typeof QUARTERS)[number]

/**
 * `amount` reads a stat of the credited player in this one play.
 */
type Told = (name: string, amount: (stat: StatName) => number) => string

/**
 * Only 1 is singular: a loss is told as "-3 yards".
 */
const yards = (count: number) => `${count} ${count === 1 ? 'yard' : 'yards'}`

const kicks = (what: string) => (name: string) => `${name} ${what}`

/** A player's stats in a play → its type and text. The first matching row is used. */
const PLAYS: ReadonlyArray<readonly [stats: readonly StatName[], type: string, told: Told]> = [
  [['timesSacked'], 'SACK', (name) => `${name} is sacked`],
  [['interceptionsThrown'], 'PASS', (name) => `${name} is intercepted`],
  [['incompletions'], 'PASS', (name) => `${name} throws an incomplete pass`],
  [['completions'], 'PASS', (name, amount) => `${name} passes for ${yards(amount('passYards'))}`],
  [['rushAttempts'], 'RUSH', (name, amount) => `${name} runs for ${yards(amount('rushYards'))}`],
  [['extraPointsMade'], 'XP_KICK', kicks('kicks the extra point')],
  [['extraPointsMissed'], 'XP_KICK', kicks('misses the extra point')],
  [['twoPointConversions'], 'PAT2', (name) => `${name} converts the two-point try`],
  [
    ['returnYards'],
    'KICK_OFF',
    (name, amount) => `${name} returns the kick ${yards(amount('returnYards'))}`,
  ],
  [
    ['fieldGoalsTo19', 'fieldGoalsTo29', 'fieldGoalsTo39', 'fieldGoalsTo49', 'fieldGoalsFrom50'],
    'FIELD_GOAL',
    kicks('kicks a field goal'),
  ],
  [
    ['missesTo19', 'missesTo29', 'missesTo39', 'missesTo49', 'missesFrom50'],
    'FIELD_GOAL',
    kicks('misses a field goal'),
  ],
]

const amountIn = (feat: Feat) => (stat: StatName) => feat[stat] ?? 0

const TOUCHDOWN = 6

/**
 * Looks for exactly 6, which works because the try afterwards is a play of its own.
 */
export const isTouchdown = ({ points }: Play) => Object.values(points).includes(TOUCHDOWN)

const describe = (season: Season, play: Play) => {
  const { credits, down, yardsToGoal } = play
  // The outer loop runs over the table, so the order of its rows decides which credit tells the
  // play, not the order of the credits.
  for (const [stats, type, told] of PLAYS) {
    // Tests for anything but 0, so a negative amount counts too. A kick returned for 0 yards finds
    // no row and ends up as 'Kickoff' below.
    const credit = credits.find((one) => stats.some((stat) => amountIn(one.stats)(stat) !== 0))
    if (!credit) continue
    const player = season.player(credit.playerId)
    const name = player ? shortNameOf(player) : ''
    const description = told(name, amountIn(credit.stats))
    return { description: isTouchdown(play) ? `${description}. Touchdown!` : description, type }
  }
  // Reached when no credit fits a row. The fourth down is tested first; then the ball's place
  // tells a failed two-point try from a kickoff.
  if (down === 4) return { description: 'Punt', type: 'PUNT' }
  return yardsToGoal === CONVERSION_SPOT
    ? { description: 'The two-point try is no good', type: 'PAT2' }
    : { description: 'Kickoff', type: 'KICK_OFF' }
}

/**
 * Minutes don't roll over into hours: 3725 seconds are 62 minutes and 5 seconds.
 */
export const minutesOf = (seconds: number) =>
  [Math.floor(seconds / 60), seconds % 60].map(twoDigits).join(':')

const clockAt = (second: number) => {
  // The upper limit puts any time after the fourth quarter into overtime.
  const index = Math.min(QUARTERS.length - 1, Math.floor(second / QUARTER))
  // The clock counts down to the end of the period. At `QUARTER` + 100 the index is 1 and the end
  // is 2 * `QUARTER`, which leaves `QUARTER` - 100. A play that starts exactly at `QUARTER` is in
  // 'Q2' with a full clock.
  const end = index > 3 ? FULL_TIME + OVERTIME : (index + 1) * QUARTER
  return { quarter: QUARTERS[index], clockTime: minutesOf(end - second) }
}

/** Points that a team has scored in a quarter. */
export const pointsIn = (plays: readonly Play[], side: Side, quarter: Quarter) =>
  plays.reduce((sum, { points }, index) => {
    // A play belongs to the quarter in which it starts, which is where the play before it ended.
    // The list must therefore be complete; a filtered one would shift points into other quarters.
    const isThen = points[side] > 0 && clockAt(plays[index - 1]?.endsAt ?? 0).quarter === quarter
    return isThen ? sum + points[side] : sum
  }, 0)

export const SIDES = ['home', 'away'] as const

/** The plays of a game so far, with the score after each of them; `isWanted` selects some. */
export const tellPlays = (season: Season, game: Game, isWanted?: (play: Play) => boolean) => {
  const score = { home: 0, away: 0 }
  let drive = 0
  return season.playsSoFar(game).flatMap((play, index, all) => {
    const before = all[index - 1]
    // A drive starts on a first down after the other side's play, after a play without a down, or
    // at the start of the game. A first down gained by the same side continues its drive.
    if (play.down === 1 && (before?.side !== play.side || before.down === 0)) drive += 1
    for (const side of SIDES) score[side] += play.points[side]
    // Comes after the counting, so plays that aren't wanted still add to the score and the drives.
    // The ids don't shift either, since they come from the position among all plays.
    if (isWanted && !isWanted(play)) return []
    const startsAt = before?.endsAt ?? 0
    // `yards` adds up what the defence allowed. The clock is the one at the start of the play, but
    // the score already includes its points.
    return {
      ...play,
      ...describe(season, play),
      ...clockAt(startsAt),
      id: index + 1,
      startsAt,
      /** 0 for kickoffs and for tries after a touchdown, which aren't part of a drive. */
      drive: play.down > 0 ? drive : 0,
      yardLine: ballPlace(game, { possession: play.side, situation: play }),
      yards: play.credits.reduce((sum, { stats }) => sum + amountIn(stats)('yardsAllowed'), 0),
      scorer: SIDES.find((side) => play.points[side] > 0),
      homeScore: score.home,
      awayScore: score.away,
    }
  })
}

/**
 * Taken from the function itself, so a new field there is known to the other football replies at
 * once.
 */
export type ToldPlay = ReturnType<typeof tellPlays>[number]
