/*
 * Plays out a football game between two squads and returns its plays in order, each with its end
 * time and points. Every period opens with a kickoff, after which downs are played until the
 * period is over. The helpers share `clock`, `score`, `side` and `ball`: `record` stores the
 * situation before the play, so it has to run before `startDrive` or a new `ball` replaces it. A
 * touchdown leads to a try and another kickoff, which can itself be returned for a touchdown.
 */
import { kickExtraPoint, kickFieldGoal, returnKickoff, tryTwoPoints } from './kicks'
import type { Random } from './random'
import { type Credit, type Sides, type Situation, snapBall } from './snaps'
import type { Squad } from './squads'

export type Side = 'home' | 'away'

/** A whole game is computed in advance; the clock only reveals its plays. */
export interface Play extends Situation {
  /**
   * The club with the ball before the play. On a defensive touchdown or a safety, the points go to
   * the other one.
   */
  readonly side: Side
  /** Seconds played on the game clock by the end of the play. */
  readonly endsAt: number
  /**
   * What this play alone added, not the running score.
   */
  readonly points: Readonly<Record<Side, number>>
  readonly credits: readonly Credit[]
}

export const HALF = 1800
export const FULL_TIME = 2 * HALF
export const OVERTIME = 600
const OVERTIME_END = FULL_TIME + OVERTIME
/** Yards to the goal line for the try after a touchdown. */
export const CONVERSION_SPOT = 15

const FIRST_AND_TEN = { down: 1, yardsToGo: 10 }
const FIELD_GOAL_RANGE = 38

/**
 * Yards to the goal line for the club that gets the ball. If it gets the ball in its own end zone,
 * it starts at its 20.
 */
const takeOver = (yardsToGoal: number) => (yardsToGoal <= 0 ? 80 : Math.min(99, 100 - yardsToGoal))

export const other = (side: Side): Side => (side === 'home' ? 'away' : 'home')

/** Computes a whole game. Overtime ends with the first score. */
export const playGame = (squads: Readonly<Record<Side, Squad>>, random: Random): Play[] => {
  const plays: Play[] = []
  const score = { home: 0, away: 0 }
  let clock = 0
  let periodEnd = HALF
  let side: Side = random.chance(0.5) ? 'home' : 'away'
  let ball: Situation = { ...FIRST_AND_TEN, yardsToGoal: 70 }

  // The second condition ends overtime at a score. It also skips overtime when the game isn't
  // level after two halves: `kickOff` returns at once and no down is played.
  const isOver = () =>
    clock >= periodEnd || (periodEnd === OVERTIME_END && score.home !== score.away)

  // Has to be called after `side` is set, since it reads the offence from it.
  const sides = (): Sides => ({ offence: squads[side], defence: squads[other(side)], random })

  // A play that starts in time counts in full, but its end is capped: 20 seconds from 1795 end at
  // 1800 in the first half.
  const record = (seconds: number, credits: readonly Credit[], scorer = side, points = 0) => {
    clock = Math.min(periodEnd, clock + seconds)
    score[scorer] += points
    const { down, yardsToGo, yardsToGoal } = ball
    const gained = scorer === 'home' ? { home: points, away: 0 } : { home: 0, away: points }
    plays.push({ down, yardsToGo, yardsToGoal, side, endsAt: clock, points: gained, credits })
  }

  // Near the goal line there are fewer than 10 yards to go: from the 6 it is first and 6.
  const startDrive = (receiver: Side, yardsToGoal: number) => {
    side = receiver
    ball = { down: 1, yardsToGo: Math.min(10, yardsToGoal), yardsToGoal }
  }

  const scoreTouchdown = (scorer: Side, seconds: number, credits: readonly Credit[]) => {
    record(seconds, credits, scorer, 6)
    side = scorer
    ball = { down: 0, yardsToGo: 0, yardsToGoal: CONVERSION_SPOT }
    // Overtime is level until someone scores, so the 6 points decide it and no try follows.
    if (periodEnd === OVERTIME_END) return
    const isBold = random.chance(0.07)
    const { isGood, credits: extra } = isBold ? tryTwoPoints(sides()) : kickExtraPoint(sides())
    // The try takes no time, so it still happens when the touchdown used up the clock. The kickoff
    // after it then does nothing.
    record(0, extra, scorer, isGood ? (isBold ? 2 : 1) : 0)
    kickOff(other(scorer))
  }

  const kickOff = (receiver: Side) => {
    if (isOver()) return
    side = receiver
    const { yardsToGoal, credits } = returnKickoff(sides())
    // Down 0 marks plays outside the count of downs: kickoffs and tries.
    ball = { down: 0, yardsToGo: 0, yardsToGoal: 98 }
    if (yardsToGoal === 0) return scoreTouchdown(receiver, 14, credits)
    // A kickoff without credits takes no time.
    record(credits.length > 0 ? 6 : 0, credits)
    startDrive(receiver, yardsToGoal)
  }

  // Returns false if the club goes for it, so that `playDown` snaps the ball as on other downs;
  // true if a kick has settled the down.
  const playFourthDown = (): boolean => {
    const { yardsToGo, yardsToGoal } = ball
    if (yardsToGo <= 2 && yardsToGoal < 60 && random.chance(0.3)) return false
    if (yardsToGoal <= FIELD_GOAL_RANGE) {
      const { isGood, credits } = kickFieldGoal(sides(), yardsToGoal)
      record(5, credits, side, isGood ? 3 : 0)
      // After a miss from the 30, the opponent has 100 - 37 = 63 yards to go. From the 10 it would
      // have 83, which is cut to 80.
      if (isGood) kickOff(other(side))
      else startDrive(other(side), Math.min(80, takeOver(yardsToGoal + 7)))
      return true
    }
    record(8, [])
    // A punt of 40 yards from 70 leaves 30, so the receiver has 70 to go. A punt of 45 from 40
    // passes the goal line, and the receiver starts with 80.
    startDrive(other(side), takeOver(yardsToGoal - random.integer(34, 52)))
    return true
  }

  const playDown = () => {
    if (ball.down === 4 && playFourthDown()) return
    const { seconds, yards, result, credits } = snapBall(sides(), ball)
    const yardsToGoal = ball.yardsToGoal - yards

    if (result === 'touchdown') return scoreTouchdown(side, seconds, credits)
    if (result === 'defensive touchdown') return scoreTouchdown(other(side), seconds, credits)
    if (result === 'safety') {
      record(seconds, credits, other(side), 2)
      // The club that gets the 2 points also receives the kickoff.
      return kickOff(other(side))
    }
    record(seconds, credits)
    // A gain of 4 on third and 7 makes it fourth and 3; a loss of 5 on first and 10 makes it
    // second and 15.
    const yardsToGo = ball.yardsToGo - yards
    const isOver = result === 'turnover' || (ball.down === 4 && yardsToGo > 0)
    if (isOver) startDrive(other(side), takeOver(yardsToGoal))
    else if (yardsToGo <= 0) startDrive(side, yardsToGoal)
    else ball = { down: ball.down + 1, yardsToGo, yardsToGoal }
  }

  // Kept apart because `side` changes during play and the other club has to receive after
  // half-time.
  const receivesFirst = side
  // The list is built before the first kickoff, so the draw for overtime is made in every game,
  // including those that don't need it.
  for (const [end, receiver] of [
    [HALF, receivesFirst],
    [FULL_TIME, other(receivesFirst)],
    [OVERTIME_END, random.chance(0.5) ? 'home' : 'away'],
  ] as const) {
    periodEnd = end
    kickOff(receiver)
    while (!isOver()) playDown()
  }
  return plays
}
