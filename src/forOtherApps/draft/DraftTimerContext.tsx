import { createContext, type PropsWithChildren, useMemo } from 'react'
import type { DraftState } from '@/domain/draft/types'
import { draftTimer, useDraftSeconds } from '@/screens/draft/room/draftTimer'

interface DraftClock {
  readonly pauseTimer: (isPaused: boolean) => void
  readonly resetTimer: (times: { readonly draftState: DraftState }) => void
  /** Time left for the current step, such as a pick; negative after the deadline. */
  readonly seconds: number
}

const ACTIONS = {
  pauseTimer: draftTimer.pauseTimer,
  resetTimer: ({ draftState }: { readonly draftState: DraftState }) =>
    draftTimer.resetTimer(draftState),
}

export const DraftTimerContext = createContext<DraftClock>({
  pauseTimer: () => undefined,
  resetTimer: () => undefined,
  seconds: 0,
})

/** Shares the draft room's clock with its children. */
export const DraftTimer = ({ children }: PropsWithChildren) => {
  const seconds = useDraftSeconds()
  const clock = useMemo(() => ({ ...ACTIONS, seconds }), [seconds])
  return <DraftTimerContext value={clock}>{children}</DraftTimerContext>
}

export const DraftTimerConsumer = DraftTimerContext.Consumer
