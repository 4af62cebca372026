import { LeagueRuleError } from '../../server/leagues/LeagueRuleError'
import { createRandom } from '../../server/season/random'
import { brokenPromise, pictureOf } from './promises'
import { openRandomLeague } from './randomLeague'
import { randomStep } from './randomSteps'

/** Whether the league refuses the step. */
const isRefused = (take: () => unknown) => {
  try {
    take()
    return false
  } catch (error) {
    if (error instanceof LeagueRuleError) return true
    throw error
  }
}

/** Plays these steps of a course. If the league breaks a promise, returns what led to it. */
export const play = (seed: string, steps: readonly number[]) => {
  const world = openRandomLeague(seed)
  const told = [`${world.league.name}, Week ${world.season.currentWeek()}`]
  let before = pictureOf(world)
  for (const [index, number] of steps.entries()) {
    const step = randomStep(world, createRandom(seed, number))
    const refused = isRefused(step.take)
    world.leagues.settle()
    const now = pictureOf(world)
    const broken = brokenPromise(now, before, {
      isRefused: refused,
      isUndone: step.isUndone === true,
      moved: step.moved,
    })
    if (!refused || broken) told.push(step.told)
    if (broken) return { steps: steps.slice(0, index + 1), told: [...told, broken] }
    before = now
  }
  return undefined
}

interface Failure {
  readonly steps: readonly number[]
  readonly told: readonly string[]
}

/** The shortest course that fails, found by leaving out the steps that aren't needed. */
export const shortestFailure = (
  seed: string,
  steps: readonly number[],
  playCourse: (seed: string, steps: readonly number[]) => Failure | undefined = play,
) => {
  let failure = playCourse(seed, steps)
  for (let size = steps.length; failure && size >= 1; size = Math.floor(size / 2)) {
    for (let start = 0; start < failure.steps.length; ) {
      const shorter = playCourse(seed, failure.steps.toSpliced(start, size))
      if (shorter) failure = shorter
      else start += size
    }
  }
  return failure?.told
}
