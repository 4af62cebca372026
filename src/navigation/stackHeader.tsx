import type { StackNavigationOptions } from '@react-navigation/stack'
import { NavBar } from '@/components/navBar/NavBar'
import { allowFontScaling } from '@/config/environment/constants'
import {
  GESTURE_RESPONSE_DISTANCE_HORIZONTAL,
  HEADER_HEIGHT,
  navigationStyles,
} from './navigationStyles'

/** The bar with a centred dark title; `top` is the height of the status bar above it. */
export const stackHeader = (top: number): StackNavigationOptions => ({
  gestureResponseDistance: GESTURE_RESPONSE_DISTANCE_HORIZONTAL,
  headerBackground: () => <NavBar />,
  headerStyle: { height: HEADER_HEIGHT + top },
  headerTitleAlign: 'center',
  headerTitleAllowFontScaling: allowFontScaling,
  headerTitleContainerStyle: navigationStyles.headerTitleContainerStyle,
  headerTitleStyle: navigationStyles.headerTitleDark,
})
