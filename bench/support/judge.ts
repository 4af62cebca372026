import type { Page } from 'playwright-core'
import { isQuick } from './isQuick'
import { longestTask } from './longestTask'

// In ms. Longer tasks are noticeable.
const TASK_LIMIT = 50
const RUNS = isQuick ? 1 : 3

/**
 * Prints a figure. If it is above its limit or missing, the benchmark fails, except in quick runs.
 */
export const judge = (
  what: string,
  figure: number,
  limit: number,
  write = (number: number) => number.toFixed(0),
) => {
  console.log(`${what}: ${write(figure)} (limit ${write(limit)})`)
  if (!(figure <= limit) && !isQuick) process.exitCode = 1
}

/** Repeats a slow run, since other work on the machine can only make tasks longer. */
export const judgeTasks = async (what: string, page: Page, act: () => Promise<void>) => {
  let longest = await longestTask(page, act)
  for (let run = 1; run < RUNS && longest > TASK_LIMIT; run += 1) {
    longest = Math.min(longest, await longestTask(page, act))
  }
  judge(`Longest task of ${what}`, longest, TASK_LIMIT)
}
