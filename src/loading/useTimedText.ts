import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { isAppInFront, onForegroundChange } from '@/platform/system/appState'
import { leagueNow } from '@/util/leagueTime'

/**
 * A text that depends on the time. While it is in view, it is checked every `pause` milliseconds;
 * when its screen or the app comes back, at once.
 */
export const useTimedText = (pause: number, getText: (now: number) => string) => {
  const screen = useContext(NavigationContext)
  const [, setText] = useState(() => getText(leagueNow()))
  const update = useEffectEvent(() => setText(getText(leagueNow())))
  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined
    const follow = () => {
      clearInterval(timer)
      if (!isAppInFront() || screen?.isFocused() === false) return
      update()
      timer = setInterval(update, pause)
    }
    follow()
    const leave = [
      onForegroundChange(follow),
      screen?.addListener('focus', follow),
      screen?.addListener('blur', follow),
    ]
    return () => {
      clearInterval(timer)
      for (const stop of leave) stop?.()
    }
  }, [pause, screen])
  return getText(leagueNow())
}
