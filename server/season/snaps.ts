/*
 * Plays out one down at random and reports how long it took, how far the ball went, how it ended
 * and who earned which statistics. `snapBall` chooses a pass or a run; a pass can end early in a
 * sack or an interception, and otherwise is caught or not. Distances of runs and catches come from
 * weighted tables, which `gain` fits to the field. Nothing is kept between downs, and all chance
 * comes from `sides.random`.
 */
import type { Random } from './random'
import type { Squad } from './squads'
import type { Feat } from './statIds'
import type { Player } from './types'

/** What a play adds to a player's statistics. */
export interface Credit {
  /**
   * Can occur more than once in a snap, as the team defence does on a lost fumble, so credits have
   * to be added up.
   */
  readonly playerId: string
  readonly stats: Feat
}

export interface Situation {
  readonly down: number
  readonly yardsToGo: number
  /** Yards to the opponent's goal line. */
  readonly yardsToGoal: number
}

export interface Snap {
  readonly seconds: number
  /**
   * Negative for a loss. On a touchdown by the offence it equals the situation's `yardsToGoal`.
   */
  readonly yards: number
  readonly result: 'play on' | 'touchdown' | 'turnover' | 'defensive touchdown' | 'safety'
  readonly credits: readonly Credit[]
}

export interface Sides {
  readonly offence: Squad
  readonly defence: Squad
  readonly random: Random
}

export const credit = ({ id }: Player, stats: Feat): Credit => ({ playerId: id, stats })

interface Gain {
  readonly from: number
  readonly to: number
  readonly share: number
}

/**
 * Shares are weights rather than percentages: these add up to 104.7. Ranges may overlap, so a gain
 * of 5 or 6 can come from two rows.
 */
const RUNS: readonly Gain[] = [
  { from: -3, to: 0, share: 17 },
  { from: 1, to: 6, share: 58 },
  { from: 5, to: 11, share: 25 },
  { from: 12, to: 30, share: 4 },
  { from: 30, to: 85, share: 0.7 },
]
const CATCHES: readonly Gain[] = [
  { from: -2, to: 9, share: 56 },
  { from: 8, to: 20, share: 32 },
  { from: 18, to: 35, share: 11 },
  { from: 35, to: 85, share: 2.5 },
]

/** Picks a gain that doesn't take the ball past either goal line. */
const gain = (random: Random, gains: readonly Gain[], yardsToGoal: number, edge = 0) => {
  // The row is drawn by weight first, then a distance within it. `edge` shifts that distance
  // before rounding: 3 yards with an edge of 0.6 become 4.
  const { from, to } = random.pickWeighted(gains, ({ share }) => share)
  const yards = Math.round(random.integer(from, to) + edge)
  // With 5 yards to the goal, a gain of 8 becomes 5, so callers recognise a touchdown by equality.
  // With 98 to the goal, the worst result is -1, so a run or catch can't end in a safety.
  return Math.min(yardsToGoal, Math.max(yards, yardsToGoal - 99))
}

const tackle = ({ defence, random }: Sides, yards: number): Credit[] => {
  const tackler = random.pick(defence.defenders)
  const helper = random.pick(defence.defenders)
  const credits = [credit(tackler, { tackles: 1, ...(yards < 0 && { tacklesForLoss: 1 }) })]
  // Both picks come from the same list and can be the same player, who then gets no assist on his
  // own tackle.
  return helper !== tackler && random.chance(0.4)
    ? [...credits, credit(helper, { assists: 1 })]
    : credits
}

/**
 * Spreading `false` adds nothing, so a statistic whose condition fails is absent rather than 0. On
 * third down with 6 to go and 6 to the goal both count; at 15 yards only the first does.
 */
const touchesNearGoal = ({ down, yardsToGo, yardsToGoal }: Situation): Feat => ({
  ...(yardsToGoal <= 20 && { brivioTouches: 1 }),
  ...(yardsToGoal <= 10 && yardsToGo === yardsToGoal && down > 0 && { brivioGoalToGo: 1 }),
})

const run = (sides: Sides, situation: Situation): Snap => {
  const { offence, defence, random } = sides
  const { player: carrier } = random.pickWeighted(offence.carriers, ({ share }) => share)
  // Ratings run from 0 to 1, so this shifts a run by 1.2 yards at most, either way.
  const edge = (carrier.rating - defence.teamDefence.rating) * 1.2
  const yards = gain(random, RUNS, situation.yardsToGoal, edge)
  const isTouchdown = yards === situation.yardsToGoal
  const isLost = !isTouchdown && random.chance(0.011)
  const seconds = random.integer(30, 42)
  const carried = credit(carrier, {
    rushAttempts: 1,
    rushYards: yards,
    ...touchesNearGoal(situation),
    ...(isTouchdown && { rushTouchdowns: 1 }),
    ...(isTouchdown && yards >= 40 && { rushTouchdowns40: 1 }),
    ...(isTouchdown && yards >= 50 && { rushTouchdowns50: 1 }),
    ...(isLost && { fumbles: 1, fumblesLost: 1 }),
  })
  const allowed = credit(defence.teamDefence, { yardsAllowed: yards })

  if (isTouchdown) return { seconds, yards, result: 'touchdown', credits: [carried, allowed] }
  if (!isLost) {
    return {
      seconds,
      yards,
      result: 'play on',
      credits: [carried, allowed, ...tackle(sides, yards)],
    }
  }

  const hero = random.pick(defence.defenders)
  const isReturned = random.chance(0.08)
  return {
    seconds,
    yards,
    result: isReturned ? 'defensive touchdown' : 'turnover',
    credits: [
      carried,
      allowed,
      credit(hero, {
        fumblesForced: 1,
        fumblesRecovered: 1,
        ...(isReturned && { fumbleTouchdowns: 1 }),
      }),
      credit(defence.teamDefence, {
        teamFumblesForced: 1,
        teamFumblesRecovered: 1,
        ...(isReturned && { teamTouchdowns: 1 }),
      }),
    ],
  }
}

const sack = ({ offence, defence, random }: Sides, { yardsToGoal }: Situation): Snap => {
  const loss = random.integer(3, 10)
  // Unlike `gain`, a sack isn't held inside the field: with 94 yards to the goal, a loss of 6
  // reaches 100 and is a safety, while a loss of 5 isn't.
  const isSafety = yardsToGoal + loss >= 100
  const rusher = random.pick(defence.defenders.filter(({ position }) => position !== 'DB'))
  return {
    seconds: random.integer(30, 40),
    yards: -loss,
    result: isSafety ? 'safety' : 'play on',
    credits: [
      credit(offence.quarterback, { timesSacked: 1 }),
      credit(rusher, {
        tackles: 1,
        tacklesForLoss: 1,
        sacks: 1,
        sackYards: loss,
        quarterbackHits: 1,
      }),
      credit(defence.teamDefence, {
        teamSacks: 1,
        yardsAllowed: -loss,
        ...(isSafety && { teamSafeties: 1 }),
      }),
    ],
  }
}

const intercepted = ({ offence, defence, random }: Sides): Snap => {
  const hero = random.pick(defence.defenders.filter((player) => player.position !== 'DL'))
  const isReturned = random.chance(0.1)
  return {
    seconds: random.integer(8, 16),
    yards: random.integer(0, 20),
    result: isReturned ? 'defensive touchdown' : 'turnover',
    credits: [
      credit(offence.quarterback, { passAttempts: 1, incompletions: 1, interceptionsThrown: 1 }),
      credit(hero, {
        interceptions: 1,
        passesDefended: 1,
        interceptionYards: isReturned ? random.integer(20, 75) : random.integer(0, 20),
        ...(isReturned && { interceptionTouchdowns: 1 }),
      }),
      credit(defence.teamDefence, {
        teamInterceptions: 1,
        ...(isReturned && { teamTouchdowns: 1 }),
      }),
    ],
  }
}

const pass = (sides: Sides, situation: Situation): Snap => {
  const { offence, defence, random } = sides
  const { quarterback, targets } = offence
  const edge = quarterback.rating - defence.teamDefence.rating
  // Each chance applies only to the passes that the earlier ones left over, so the order matters.
  // With equal ratings, 6.5% end in a sack, about 2.1% in an interception and about 59% in a
  // catch. An edge of 0.5 lowers the chance of a sack to 5.5%.
  if (random.chance(0.065 - edge * 0.02)) return sack(sides, situation)
  if (random.chance(0.023 - edge * 0.01)) return intercepted(sides)

  const { player: receiver } = random.pickWeighted(targets, ({ share }) => share)
  // Shared by both outcomes below, because a target counts whether or not the ball is caught.
  const aimed = { targets: 1, ...(situation.yardsToGoal <= 20 && { brivioTargets: 1 }) }
  if (!random.chance(0.65 + edge * 0.1)) {
    const defended = random.chance(0.3)
      ? [credit(random.pick(defence.defenders), { passesDefended: 1 })]
      : []
    return {
      seconds: random.integer(5, 9),
      yards: 0,
      result: 'play on',
      credits: [
        credit(quarterback, { passAttempts: 1, incompletions: 1 }),
        credit(receiver, aimed),
        ...defended,
      ],
    }
  }

  // Ratings affect whether the ball is caught, not how far the catch goes, so no edge is passed.
  const yards = gain(random, CATCHES, situation.yardsToGoal)
  const isTouchdown = yards === situation.yardsToGoal
  const isLong = isTouchdown && yards >= 40
  // The thresholds add to each other: a touchdown of 55 yards counts as a touchdown, as one from
  // 40 and as one from 50.
  const isVeryLong = isTouchdown && yards >= 50
  return {
    seconds: random.integer(24, 38),
    yards,
    result: isTouchdown ? 'touchdown' : 'play on',
    credits: [
      credit(quarterback, {
        passAttempts: 1,
        completions: 1,
        passYards: yards,
        ...(isTouchdown && { passTouchdowns: 1 }),
        ...(isLong && { passTouchdowns40: 1 }),
        ...(isVeryLong && { passTouchdowns50: 1 }),
      }),
      credit(receiver, {
        ...aimed,
        ...touchesNearGoal(situation),
        receptions: 1,
        receivingYards: yards,
        ...(isTouchdown && { receivingTouchdowns: 1 }),
        ...(isLong && { receivingTouchdowns40: 1 }),
        ...(isVeryLong && { receivingTouchdowns50: 1 }),
      }),
      credit(defence.teamDefence, { yardsAllowed: yards }),
      ...(isTouchdown ? [] : tackle(sides, yards)),
    ],
  }
}

/** Plays a down: a pass or a run. */
export const snapBall = (sides: Sides, situation: Situation): Snap => {
  // First down is never long, so first and 10 is a pass 54% of the time, but third and 8 is one
  // 72% of the time.
  const isLong = situation.yardsToGo >= 7 && situation.down > 1
  return sides.random.chance(isLong ? 0.72 : 0.54) ? pass(sides, situation) : run(sides, situation)
}
