import type { Page } from 'playwright-core'
import { isQuick } from './isQuick'
import { longestTask } from './longestTask'

// The user feels a task that takes longer than this, in milliseconds.
const TASK_LIMIT = 50
const RUNS = isQuick ? 1 : 3

/** Prints a figure, and fails the benchmark when it passes its limit, or when there is none. */
export const judge = (
  what: string,
  figure: number,
  limit: number,
  write = (number: number) => number.toFixed(0),
) => {
  console.log(`${what}: ${write(figure)} (limit ${write(limit)})`)
  if (!(figure <= limit) && !isQuick) process.exitCode = 1
}

/** What else the machine does can only lengthen a task, so a long one gets another chance. */
export const judgeTasks = async (what: string, page: Page, act: () => Promise<void>) => {
  let longest = await longestTask(page, act)
  for (let run = 1; run < RUNS && longest > TASK_LIMIT; run += 1) {
    longest = Math.min(longest, await longestTask(page, act))
  }
  judge(`Longest task of ${what}`, longest, TASK_LIMIT)
}
