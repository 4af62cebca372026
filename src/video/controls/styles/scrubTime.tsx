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

interface Props {
  /** Hears whether a thumb is being dragged. */
  readonly onScrub: (isScrubbing: boolean) => void
}

/** Lets the time beside a scrubber follow its thumb. */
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
