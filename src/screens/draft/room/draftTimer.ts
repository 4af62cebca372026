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

// Worked out anew each time: a tick that comes late puts nothing off.
const tick = () => seconds.set(getClockSeconds({ draftState: held }))

const stop = () => {
  clearInterval(ticking)
  ticking = undefined
}

const start = () => {
  stop()
  if (!isPaused && held.currentTime) ticking = setInterval(tick, 1000)
}

/** The room's one clock: the seconds left for what the draft waits for, below 0 once they are up. */
export const draftTimer = {
  /** Follows the server's last report; without a whole one, the clock goes on as it did. */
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
