/*
 * Renders one pressable title of a tab bar. It works out from the navigation state whether it is
 * the current tab and tells `renderLabel`, which supplies the content.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import type { Route, TabBarItemProps } from 'react-native-tab-view'
import { spacePress } from '@/platform/system/keyboard'

interface Props extends TabBarItemProps<Route> {
  readonly height: number
  readonly renderLabel: (tab: { route: Route; focused: boolean }) => ReactNode
}

export const Tab = ({ height, navigationState, renderLabel, route, ...tab }: Props) => {
  // Compares objects, not keys: `route` has to be the very object in `routes`, or the tab doesn't
  // count as current.
  const focused = navigationState.routes[navigationState.index] === route
  // Later styles win: `defaultTabWidth` replaces a width from `tab.style`, which in turn can
  // replace `height`. Only a width of exactly 0 hides the tab.
  return (
    <Pressable
      accessibilityLabel={tab.accessibilityLabel}
      accessibilityRole="tab"
      aria-selected={focused}
      android_ripple={{ borderless: true, color: tab.pressColor }}
      onLayout={tab.onLayout}
      onLongPress={tab.onLongPress}
      onPress={tab.onPress}
      {...spacePress(tab.onPress)}
      style={({ pressed }) => [
        styles.tab,
        { height },
        tab.style,
        { width: tab.defaultTabWidth },
        tab.defaultTabWidth === 0 && styles.unplaced,
        pressed && { opacity: tab.pressOpacity },
      ]}
      testID={tab.testID}
    >
      {renderLabel({ focused, route })}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  // Hidden until the bar's width is known. Otherwise all titles would first appear on the left.
  unplaced: { opacity: 0 },
})
