import { createContext, type PropsWithChildren, useContext, useState } from 'react'

interface Duration {
  /** The time under the viewer's thumb, while he drags it. */
  readonly scrubbingTime: number | null
}

export interface ScrubbingAction {
  readonly type: 'scrubbing'
  readonly payload: number | null
}

const DurationContext = createContext<Duration>({ scrubbingTime: null })
const DurationDispatchContext = createContext<(action: ScrubbingAction) => void>(() => undefined)

/** Lets the time beside a scrubber follow its thumb. */
export const DurationProvider = ({ children }: PropsWithChildren) => {
  const [duration, setDuration] = useState<Duration>({ scrubbingTime: null })
  const [dispatch] = useState(() => ({ payload }: ScrubbingAction) => {
    setDuration({ scrubbingTime: payload })
  })
  return (
    <DurationDispatchContext value={dispatch}>
      <DurationContext value={duration}>{children}</DurationContext>
    </DurationDispatchContext>
  )
}

export const useDuration = () => useContext(DurationContext)

export const useDurationDispatch = () => useContext(DurationDispatchContext)
