import { useEffect, useEffectEvent, useState } from 'react'
import { leagueNow } from '@/util/leagueTime'

/** A text that depends on the time. It is checked every `pause` milliseconds. */
export const useTimedText = (pause: number, getText: (now: number) => string) => {
  const [, setText] = useState(() => getText(leagueNow()))
  const update = useEffectEvent(() => setText(getText(leagueNow())))
  useEffect(() => {
    const timer = setInterval(update, pause)
    return () => clearInterval(timer)
  }, [pause])
  return getText(leagueNow())
}
