/*
 * Estimates what players will do in a game and blends that estimate with what they have done so
 * far. `projectClub` works out the shares of work and the starting passer once per club, then
 * returns a function that turns one player's share and rating into a line of statistics.
 * `projectLive` adds the part of that line still to come to the actual one. Both finish by
 * deriving the range bonuses from the totals, because a bonus can't be scaled or added up like
 * yards.
 */
import { isPlaying, type Usage, usageOf } from './squads'
import { type Feat, RANGE_STATS, statLine } from './statIds'
import { addLines, earnedByRange } from './statistics'
import type { Player, StatLine } from './types'

/** An average club's figures per game. */
const PASSES = 33
const RUNS = 28
const RUSH_TOUCHDOWNS = 0.9

const inHundredths = (amount: number) => Math.round(amount * 100) / 100

/**
 * `carries` is the player's part of the club's runs: 0.5 gives 14 attempts, 61.6 yards and 0.45
 * touchdowns.
 */
const runner = (carries: number): Feat => ({
  rushAttempts: carries * RUNS,
  rushYards: carries * RUNS * 4.4,
  rushTouchdowns: carries * RUSH_TOUCHDOWNS,
  fumblesLost: carries * 0.3,
})

/**
 * `targets` is a part of the club's passes: 0.2 gives 4.29 receptions, 47.52 yards and 0.3
 * touchdowns. Parts that add up to 1 share 1.5 touchdowns, as many as `passer` expects at an edge
 * of 0.
 */
const receiver = (targets: number): Feat => ({
  receptions: targets * PASSES * 0.65,
  receivingYards: targets * PASSES * 7.2,
  receivingTouchdowns: targets * 1.5,
})

/**
 * `edge` is the player's rating minus the opposing defence's. At 0.2 he completes 22.11 passes for
 * 244.2 yards; a negative edge lowers both and raises interceptions and sacks.
 */
const passer = (edge: number): Feat => ({
  passAttempts: PASSES,
  completions: PASSES * (0.65 + edge * 0.1),
  passYards: PASSES * (7.2 + edge),
  passTouchdowns: 1.5 + edge * 0.4,
  interceptionsThrown: 0.8 - edge * 0.3,
  timesSacked: 2.3 - edge * 0.7,
})

const KICKER: Feat = {
  extraPointsMade: 2.3,
  fieldGoalsTo29: 0.4,
  fieldGoalsTo39: 0.5,
  fieldGoalsTo49: 0.5,
  fieldGoalsFrom50: 0.3,
}

/**
 * An edge of 0.2 gives 21 points and 323 yards allowed.
 */
const teamDefence = (edge: number): Feat => ({
  pointsAllowed: Math.round(22 - edge * 6),
  yardsAllowed: Math.round(335 - edge * 60),
  teamSacks: 2.3 + edge * 0.7,
  teamInterceptions: 0.8 + edge * 0.3,
  teamFumblesRecovered: 0.3,
  teamFumblesForced: 0.3,
  teamTouchdowns: 0.1,
})

const defender = (rating: number): Feat => ({
  tackles: 2.4 + rating * 2,
  assists: 1.2,
  sacks: rating * 0.3,
  passesDefended: 0.4,
})

/** Returns a function that gives a player's expected statistics; undefined if they don't play. */
export const projectClub = (
  clubPlayers: readonly Player[],
  opponentDefence: number,
  week: number,
): ((player: Player) => StatLine | undefined) => {
  const usage = usageOf(clubPlayers, week)
  // The first match wins, so the list has to be in order of depth, as `createPlayers` makes it.
  const startingPasser = clubPlayers.find(
    (player) => player.position === 'QB' && isPlaying(player, week),
  )

  const expected = (player: Player, { carries, targets }: Usage): Feat => {
    const edge = player.rating - opponentDefence
    // Compares objects, not ids: a copy of the starter would be projected without any passes.
    if (player === startingPasser) return { ...passer(edge), ...runner(carries) }
    if (player.position === 'K') return KICKER
    // A defence is measured against 0.55, the middle of the ratings that `createPlayers` gives
    // defences, and not against its opponent.
    if (player.position === 'DEF') return teamDefence(player.rating - 0.55)
    if (['DL', 'LB', 'DB'].includes(player.position))
      return player.depth <= 5 ? defender(player.rating) : {}
    return { ...(carries > 0 && runner(carries)), ...(targets > 0 && receiver(targets)) }
  }

  return (player) => {
    const share = usage.get(player.id)
    // No entry in `usage` means no projection. A defender below fifth place who has an entry gets
    // an empty line instead.
    if (!share) return undefined
    const line = statLine(expected(player, share), inHundredths)
    return Object.assign(line, earnedByRange(line))
  }
}

const EARNED = new Set(RANGE_STATS.flatMap(({ ranges }) => ranges.map(([id]) => id)))

/** Statistics so far plus `share` of the projection. */
export const projectLive = (soFar: StatLine, projected: StatLine, share: number): StatLine => {
  // `share` is the part of the game still to come. With 50 yards so far, 80 projected and a share
  // of 0.25, the result is 50 + 20 = 70.
  if (share === 1) return projected
  if (share === 0) return soFar
  const rest = Object.entries(projected).map(([id, amount]) => [id, inHundredths(amount * share)])
  const whole = addLines([soFar, Object.fromEntries(rest)])
  // Bonuses depend on the total, so they are computed again.
  const counted = Object.entries(whole).filter(([id]) => !EARNED.has(id))
  // Rounded only to find the ranges, so 99.6 yards count as 100 there, while the result keeps
  // 99.6.
  const inWholes = counted.map(([id, amount]) => [id, Math.round(amount)])
  return { ...Object.fromEntries(counted), ...earnedByRange(Object.fromEntries(inWholes)) }
}
