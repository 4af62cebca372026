import { tellFault } from './faults'

type Task = () => void

// The engine's own `setTimeout` ignores delays, and runs one task and its promises at a time.
const engineTimeout: (task: Task) => void = globalThis.setTimeout

export const queueTask = (task: Task) =>
  engineTimeout(() => {
    try {
      task()
    } catch (error) {
      tellFault(error)
    }
  })

interface ScheduledTask {
  run: (() => unknown) | null
}

const PRIORITIES = {
  unstable_IdlePriority: 5,
  unstable_ImmediatePriority: 1,
  unstable_LowPriority: 4,
  unstable_NormalPriority: 3,
  unstable_UserBlockingPriority: 2,
}

/** A task may return a function with the rest of its work, which then runs as a new task. */
const runScheduled = (task: ScheduledTask) => {
  const rest = task.run?.()
  task.run = typeof rest === 'function' ? () => rest() : null
  if (task.run) queueTask(() => runScheduled(task))
}

/** React schedules its work here. Priorities are ignored: tasks run in order of arrival. */
export const runtimeScheduler = {
  ...PRIORITIES,
  unstable_cancelCallback: (task: ScheduledTask) => {
    task.run = null
  },
  unstable_getCurrentPriorityLevel: () => PRIORITIES.unstable_NormalPriority,
  unstable_now: () => performance.now(),
  unstable_requestPaint: () => undefined,
  unstable_scheduleCallback: (_priority: number, run: (isLate: boolean) => unknown) => {
    const task: ScheduledTask = { run: () => run(false) }
    queueTask(() => runScheduled(task))
    return task
  },
  unstable_shouldYield: () => false,
}
