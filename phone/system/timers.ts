/*
 * Keeps the app's timers in one map and lets the test's process do the waiting. Starting a timer
 * calls sleep, which asks for a wake-up; wake then queues the due timers and a new sleep after
 * them.
 */
import { tell } from './line'
import { queueTask } from './turns'

interface Timer {
  readonly due: number
  readonly every: number | null
  readonly run: () => void
}

const timers = new Map<number, Timer>()
let newest = 0
let nextWake = Number.POSITIVE_INFINITY

/** Has the test's process call `wake` when the next timer is due: the script engine can't wait. */
const sleep = () => {
  // Without timers the minimum is Infinity, so the next line returns and no wake-up is requested.
  const due = Math.min(...[...timers.values()].map((timer) => timer.due))
  if (due >= nextWake) return
  nextWake = due
  tell('sleep', due)
}

const runTimer = (id: number) => {
  const timer = timers.get(id)
  if (!timer) return
  // Updated before the callback runs, so that an interval can clear itself from within.
  if (timer.every === null) timers.delete(id)
  else timers.set(id, { ...timer, due: Date.now() + timer.every })
  timer.run()
}

/** Runs the timers that are due. */
export const wake = () => {
  nextWake = Number.POSITIVE_INFINITY
  const due = [...timers].filter(([, timer]) => timer.due <= Date.now())
  due.sort(([, one], [, other]) => one.due - other.due)
  // Looks each timer up again by id in its own task, so one that an earlier callback cleared
  // doesn't run.
  for (const [id] of due) queueTask(() => runTimer(id))
  queueTask(sleep)
}

const startTimer = (run: () => void, delay: number, every: number | null) => {
  newest += 1
  timers.set(newest, { due: Date.now() + delay, every, run })
  sleep()
  return newest
}

const stopTimer = (id?: number) => {
  // Ids start at 1, so a missing id or 0 matches no timer.
  if (id) timers.delete(id)
}

const FRAME = 16

type Callback = (...values: readonly unknown[]) => void

export const timerFunctions = {
  cancelAnimationFrame: stopTimer,
  clearInterval: stopTimer,
  clearTimeout: stopTimer,
  requestAnimationFrame: (run: Callback) => startTimer(() => run(performance.now()), FRAME, null),
  setInterval: (run: Callback, delay = 0, ...values: readonly unknown[]) => {
    const every = Math.max(1, delay)
    return startTimer(() => run(...values), every, every)
  },
  setTimeout: (run: Callback, delay = 0, ...values: readonly unknown[]) =>
    startTimer(() => run(...values), Math.max(1, delay), null),
}
