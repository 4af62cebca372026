import { createContext, useContext, useSyncExternalStore } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useBannerHeight } from '@/platform/services/consentBanner'
import { coveredFoot } from './coveredFoot'

/** What stands in a list scrolls with it, and needs no room of its own. */
export const IsInList = createContext(false)

/** Of the tabs or whatever else lies between a screen and the window's lower edge. */
export const HeightBelowScreen = createContext(0)

const pointsOf = (length: unknown) => (typeof length === 'number' ? length : undefined)

/** Lets what is last in a list be scrolled out from under what covers the foot of the app. */
export const useRoomAtEnd = (content?: StyleProp<ViewStyle>): StyleProp<ViewStyle> => {
  const isInList = useContext(IsInList)
  const below = useContext(HeightBelowScreen) + useBannerHeight()
  const { height } = useSyncExternalStore(coveredFoot.subscribe, coveredFoot.get)
  if (isInList || !height) return content
  const { padding, paddingBottom, paddingVertical } = StyleSheet.flatten(content) ?? {}
  const own = pointsOf(paddingBottom) ?? pointsOf(paddingVertical) ?? pointsOf(padding) ?? 0
  return [content, { paddingBottom: own + height - below }]
}
