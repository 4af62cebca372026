import { createContext, type PropsWithChildren, useContext, useState } from 'react'

interface Duration {
  /** The time at the scrubber's thumb during a drag, otherwise `null`. */
  readonly scrubbingTime: number | null
}

export interface ScrubbingAction {
  readonly type: 'scrubbing'
  readonly payload: number | null
}

const DurationContext = createContext<Duration>({ scrubbingTime: null })
const DurationDispatchContext = createContext<(action: ScrubbingAction) => void>(() => undefined)

interface Props {
  /** Called with each move of the scrubber's thumb, and when the drag ends. */
  readonly onScrub: (isScrubbing: boolean) => void
}

/** Shares the time at the scrubber's thumb with the other controls. */
export const DurationProvider = ({ children, onScrub }: PropsWithChildren<Props>) => {
  const [duration, setDuration] = useState<Duration>({ scrubbingTime: null })
  const [dispatch] = useState(() => ({ payload }: ScrubbingAction) => {
    setDuration({ scrubbingTime: payload })
    onScrub(payload !== null)
  })
  return (
    <DurationDispatchContext value={dispatch}>
      <DurationContext value={duration}>{children}</DurationContext>
    </DurationDispatchContext>
  )
}

export const useDuration = () => useContext(DurationContext)

export const useDurationDispatch = () => useContext(DurationDispatchContext)
