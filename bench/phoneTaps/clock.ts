// Replaces the engine's clock and its random numbers, so that every run does the same in the same
// order on any machine: time stands still while the app works.
import '../../phone/system/ownWork'
import type { Journey } from './journey'

declare const JOURNEY: Journey

type Task = () => void

export const clock = { now: JOURNEY.now }

globalThis.Date = class extends Date {
  constructor(...values: readonly []) {
    super(...((values.length ? values : [clock.now]) as readonly []))
  }
  static override now = () => clock.now
} as DateConstructor

let chance = 1
Math.random = () => {
  chance = (chance * 48_271) % 2_147_483_647
  return chance / 2_147_483_647
}

const engineTimeout: (task: Task) => void = globalThis.setTimeout
let waiting = 0

// All tasks of the simulated phone start with this function.
Object.assign(globalThis, {
  setTimeout: (task: Task) => {
    waiting += 1
    engineTimeout(() => {
      waiting -= 1
      task()
    })
  },
})

/** Resolves when the app has nothing left to do at this moment. */
export const idle = () =>
  new Promise<void>((resolve) => {
    const look = () => (waiting ? engineTimeout(look) : resolve())
    engineTimeout(look)
  })
