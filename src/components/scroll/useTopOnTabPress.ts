import { NavigationContext } from '@react-navigation/native'
import { type Ref, useCallback, useContext, useEffect, useRef } from 'react'
import { hasMotion } from '@/platform/system/motion'
import { scrollByKeys } from '@/platform/views/scrollByKeys'
import { observed } from '@/util/observed'
import { IsInList } from './spaceAtEnd'

/** Counts taps on the tab that is already open. */
export const openTabPresses = observed(0)

/** The lists' types disagree about what `getScrollResponder` returns, so this checks it. */
const scrollToTop = (list: object | null) => {
  const getResponder = list && 'getScrollResponder' in list ? list.getScrollResponder : undefined
  const responder: unknown =
    typeof getResponder === 'function' ? getResponder.call(list) : undefined
  if (!(responder instanceof Object && 'scrollTo' in responder)) return
  const { scrollTo } = responder
  if (typeof scrollTo === 'function') scrollTo.call(responder, { animated: hasMotion(), y: 0 })
}

/** Scrolls a list to its top when the user taps the open tab again. Returns the list's `ref`. */
export const useTopOnTabPress = <List extends object>(others?: Ref<List>) => {
  const screen = useContext(NavigationContext)
  const isInList = useContext(IsInList)
  const held = useRef<List>(null)
  useEffect(() => scrollByKeys(held.current), [])

  useEffect(() => {
    if (!screen || isInList) return undefined
    return openTabPresses.subscribe(() => {
      if (screen.isFocused()) scrollToTop(held.current)
    })
  }, [isInList, screen])

  return useCallback(
    (list: List | null) => {
      held.current = list
      if (typeof others === 'function') return others(list)
      if (others) others.current = list
      return undefined
    },
    [others],
  )
}
