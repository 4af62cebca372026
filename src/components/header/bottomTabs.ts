import { useContext } from 'react'
import type { EdgeInsets } from 'react-native-safe-area-context'
import { allowFontScaling } from '@/config/environment/constants'
import { LayoutContext } from '../layout/LayoutProvider'
import {
  navigationStyles,
  TAB_BAR_ACTIVE_TINT_COLOR,
  TAB_BAR_ICON_FOCUSED_SIZE,
  TAB_BAR_ICON_SIZE,
  TAB_BAR_INACTIVE_TINT_COLOR,
  TAB_BAR_REACH,
} from './navigationStyles'

export const BOTTOM_TABS_HEIGHT = 64

export const tabIconSize = (isFocused: boolean) => {
  const size = isFocused ? TAB_BAR_ICON_FOCUSED_SIZE : TAB_BAR_ICON_SIZE
  return { height: size, width: size }
}

export const bottomTabBarStyle = ({ bottom, left, right }: EdgeInsets) => ({
  height: BOTTOM_TABS_HEIGHT + bottom,
  // Keeps the tabs inside the window. Otherwise browsers can scroll the whole app sideways.
  paddingHorizontal: Math.max(left, right) + TAB_BAR_REACH,
})

/** Options of the tabs at the bottom, in the app and in a draft. */
export const bottomTabOptions = {
  headerShown: false,
  tabBarActiveTintColor: TAB_BAR_ACTIVE_TINT_COLOR,
  tabBarAllowFontScaling: allowFontScaling,
  tabBarHideOnKeyboard: true,
  tabBarInactiveTintColor: TAB_BAR_INACTIVE_TINT_COLOR,
  tabBarItemStyle: navigationStyles.tabBarItem,
  tabBarLabelPosition: 'below-icon',
} as const

/** The style of the tabs' labels, which are smaller on a narrow screen. */
export const useTabLabelStyle = () => {
  const { narrowWidth } = useContext(LayoutContext).formFactor
  return [navigationStyles.tabBarLabel, narrowWidth && navigationStyles.narrowTabBarLabel]
}
