/*
 * Decides the outcome of field goals, tries after a touchdown and kickoffs by chance. Each
 * function returns the result together with the statistics that it earns the players and team
 * defences, and leaves adding them up to the caller.
 */
import { type Credit, credit, type Sides } from './snaps'
import type { StatName } from './statIds'

export interface Kick {
  readonly isGood: boolean
  readonly credits: readonly Credit[]
}

/**
 * Rows must stay in rising order of `upTo`, because the first one that is long enough is taken.
 */
const FIELD_GOALS: ReadonlyArray<{
  upTo: number
  chance: number
  made: StatName
  missed: StatName
}> = [
  { upTo: 19, chance: 0.99, made: 'fieldGoalsTo19', missed: 'missesTo19' },
  { upTo: 29, chance: 0.97, made: 'fieldGoalsTo29', missed: 'missesTo29' },
  { upTo: 39, chance: 0.93, made: 'fieldGoalsTo39', missed: 'missesTo39' },
  { upTo: 49, chance: 0.8, made: 'fieldGoalsTo49', missed: 'missesTo49' },
  { upTo: 99, chance: 0.65, made: 'fieldGoalsFrom50', missed: 'missesFrom50' },
]

/**
 * A field goal is this many yards longer than `yardsToGoal`: the kick starts further back and ends
 * behind the goal line.
 */
const KICK_DEPTH = 18

export const kickFieldGoal = (sides: Sides, yardsToGoal: number): Kick => {
  const { offence, defence, random } = sides
  // From 25 yards the kick is 43 yards long, which selects the row up to 49 with a chance of 0.8.
  // Beyond 81 yards no row fits and the function throws.
  const row = FIELD_GOALS.find(({ upTo }) => yardsToGoal + KICK_DEPTH <= upTo)
  if (!row) throw new Error(`No kicker reaches the goal from ${yardsToGoal} yards`)
  // A rating of 0.7 leaves the chance as it is; 0.9 adds 0.02.
  const isGood = random.chance(row.chance + (offence.kicker.rating - 0.7) * 0.1)
  const isBlocked = !isGood && random.chance(0.15)
  return {
    isGood,
    credits: [
      credit(offence.kicker, { [isGood ? row.made : row.missed]: 1 }),
      ...(isBlocked ? [credit(defence.teamDefence, { teamBlockedKicks: 1 })] : []),
    ],
  }
}

export const kickExtraPoint = ({ offence, random }: Sides): Kick => {
  const isGood = random.chance(0.95)
  return {
    isGood,
    credits: [credit(offence.kicker, { [isGood ? 'extraPointsMade' : 'extraPointsMissed']: 1 })],
  }
}

export const tryTwoPoints = ({ offence, random }: Sides): Kick => {
  // A failed try earns no credit, not even for the player who was picked.
  const { player } = random.pickWeighted(offence.carriers, ({ share }) => share)
  const isGood = random.chance(0.48)
  return { isGood, credits: isGood ? [credit(player, { twoPointConversions: 1 })] : [] }
}

/** `yardsToGoal` is 0 if the kick is returned for a touchdown. */
export const returnKickoff = ({ offence, random }: Sides) => {
  // Six in ten kickoffs aren't returned: the ball starts 70 yards from the goal and nobody is
  // credited.
  if (random.chance(0.6)) return { yardsToGoal: 70, credits: [] }
  const isTouchdown = random.chance(0.01)
  const yards = isTouchdown ? random.integer(92, 102) : random.integer(15, 38)
  // A return of 20 yards leaves 78 to go.
  return {
    yardsToGoal: isTouchdown ? 0 : 98 - yards,
    credits: [
      credit(offence.returner, {
        returnYards: yards,
        ...(isTouchdown && { returnTouchdowns: 1 }),
      }),
      credit(offence.teamDefence, {
        teamReturnYards: yards,
        ...(isTouchdown && { teamReturnTouchdowns: 1 }),
      }),
    ],
  }
}
