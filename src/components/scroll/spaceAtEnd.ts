import { createContext, useContext, useSyncExternalStore } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useBannerHeight } from '@/platform/services/consentBanner'
import { coveredFoot } from './coveredFoot'

/** Whether a component is inside a list. An inner list needs no extra space at its end. */
export const IsInList = createContext(false)

/**
 * Height of the bars between a screen's content and the window's lower edge: the tab bar, or else
 * the phone's navigation bar. 0 if the content reaches that edge.
 */
export const HeightBelowScreen = createContext(0)

const pointsOf = (length: unknown) => (typeof length === 'number' ? length : undefined)

/** Adds space to the end of a list, so that its last row can scroll clear of a docked video. */
export const useSpaceAtEnd = (content?: StyleProp<ViewStyle>): StyleProp<ViewStyle> => {
  const isInList = useContext(IsInList)
  const below = useContext(HeightBelowScreen) + useBannerHeight()
  const { height } = useSyncExternalStore(coveredFoot.subscribe, coveredFoot.get)
  if (isInList || !height) return content
  const { padding, paddingBottom, paddingVertical } = StyleSheet.flatten(content) ?? {}
  const own = pointsOf(paddingBottom) ?? pointsOf(paddingVertical) ?? pointsOf(padding) ?? 0
  return [content, { paddingBottom: own + height - below }]
}
