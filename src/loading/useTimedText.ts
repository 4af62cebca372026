import { useEffect, useEffectEvent, useState } from 'react'

/** A text that depends on the time. It is checked every `pause` milliseconds. */
export const useTimedText = (pause: number, getText: (now: number) => string) => {
  const [, setText] = useState(() => getText(Date.now()))
  const update = useEffectEvent(() => setText(getText(Date.now())))
  useEffect(() => {
    const timer = setInterval(update, pause)
    return () => clearInterval(timer)
  }, [pause])
  return getText(Date.now())
}
