import type { StackNavigationOptions } from '@react-navigation/stack'
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { NavBar } from '@/components/navBar/NavBar'
import { allowFontScaling } from '@/config/environment/constants'
import {
  GESTURE_RESPONSE_DISTANCE_HORIZONTAL,
  HEADER_HEIGHT,
  HEADER_ICON_ROOM,
  navigationStyles,
} from './navigationStyles'

type Bar = Omit<ComponentProps<typeof NavBar>, 'children'>

const createHeader = (top: number, bar: Bar): StackNavigationOptions => {
  const background = <NavBar {...bar} />
  return {
    gestureResponseDistance: GESTURE_RESPONSE_DISTANCE_HORIZONTAL,
    headerBackground: () => background,
    headerStyle: { height: HEADER_HEIGHT + top },
    headerTitleAlign: 'center',
    headerTitleAllowFontScaling: allowFontScaling,
    headerTitleContainerStyle: [navigationStyles.headerTitleContainerStyle, styles.title],
    headerTitleStyle:
      bar.dark || bar.premium
        ? navigationStyles.headerTitleLight
        : navigationStyles.headerTitleDark,
  }
}

const headers = new Map<string, StackNavigationOptions>()

/**
 * Options for a header with a centred title. `top` is the height of the status bar. The options
 * stay the same objects, since new ones would have each screen of the stack drawn again.
 */
export const stackHeader = (top: number, bar: Bar = {}) => {
  const look = JSON.stringify([top, bar])
  const header = headers.get(look) ?? createHeader(top, bar)
  headers.set(look, header)
  return header
}

const styles = StyleSheet.create({
  // Keeps a long title clear of the buttons.
  title: { flexShrink: 1, marginHorizontal: HEADER_ICON_ROOM, maxWidth: '100%' },
})
