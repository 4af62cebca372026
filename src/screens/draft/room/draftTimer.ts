import { useSyncExternalStore } from 'react'
import { getClockSeconds } from '@/domain/draft/selectors'
import type { DraftState } from '@/domain/draft/types'
import { observed } from '@/util/observed'

type Times = Pick<DraftState, 'currentPickTime' | 'currentTime' | 'currentTimestamp'>

const seconds = observed(0)
let held: Times = {
  currentPickTime: undefined,
  currentTime: undefined,
  currentTimestamp: undefined,
}
let ticking: ReturnType<typeof setInterval> | undefined
let isPaused = false

// Each tick reads the clock again, so late ticks don't add up.
const tick = () => seconds.set(getClockSeconds({ draftState: held }))

const stop = () => {
  clearInterval(ticking)
  ticking = undefined
}

const start = () => {
  stop()
  if (!isPaused && held.currentTime) ticking = setInterval(tick, 1000)
}

/** The draft room's clock: the seconds left for the current step, negative after the deadline. */
export const draftTimer = {
  /** Sets the clock to the server's times. Incomplete times don't change it. */
  resetTimer({ currentPickTime, currentTime, currentTimestamp }: Times) {
    if (!currentPickTime || !currentTime || !currentTimestamp) return
    const isKnown =
      currentPickTime === held.currentPickTime && currentTimestamp === held.currentTimestamp
    if (isKnown && ticking) return
    held = { currentPickTime, currentTime, currentTimestamp }
    start()
    tick()
  },
  pauseTimer(isToPause: boolean) {
    if (isToPause === isPaused) return
    isPaused = isToPause
    if (isPaused) stop()
    else start()
  },
  stop() {
    stop()
    isPaused = false
    seconds.set(0)
  },
  subscribe: seconds.subscribe,
}

export const useDraftSeconds = () => useSyncExternalStore(seconds.subscribe, seconds.get)
