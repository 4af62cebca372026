import type { StackNavigationOptions } from '@react-navigation/stack'
import { View } from 'react-native'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import type { ActionTrackingData, ViewTrackingData } from '@/tracking/trackingData'
import { ICON_TYPES } from '../icons/iconTypes'
import { LeagueSwitcher } from '../leagueSwitcher/LeagueSwitcher'
import { VeloraButton } from '../velora/VeloraButton'
import { HeaderButton } from './HeaderButton'
import {
  HEADER_ICON_COLOR_DARK,
  HEADER_ICON_COLOR_LIGHT,
  navigationStyles,
} from './navigationStyles'

export interface TabLook {
  /** What a press on the way back is reported as. */
  readonly backAction?: ActionTrackingData
  /** What a press on the way home is reported as. */
  readonly homeAction: ActionTrackingData
  readonly premium: boolean
  /** Its first screen. */
  readonly view: ViewTrackingData
}

const iconColor = ({ premium }: TabLook) =>
  premium ? HEADER_ICON_COLOR_LIGHT : HEADER_ICON_COLOR_DARK

/** For a tab's first screen: the way home, whose team all tabs show, and the premium tools. */
export const tabHeader = (look: TabLook): StackNavigationOptions => ({
  headerLeft: () => (
    <HeaderButton
      accessibilityHint="Navigates to the Home Screen"
      accessibilityLabel="Navigate Home"
      color={iconColor(look)}
      icon={ICON_TYPES.VUZAZAD_HOME}
      onPress={() => {
        Analytics.shared.trackAction(look.homeAction)
        NavigationService.navigate(SCREENS.HOME.KEY)
      }}
    />
  ),
  headerRight: () => (
    <View style={navigationStyles.headerIconContainer}>
      <VeloraButton fromAnalytics={look.view} />
    </View>
  ),
  headerTitle: () => <LeagueSwitcher velora={look.premium} />,
})

/** For the screens above a tab's first one. */
export const tabBackButton = (look: TabLook) => () => (
  <HeaderButton
    accessibilityHint="Navigate to the previous screen"
    accessibilityLabel="Go back"
    color={iconColor(look)}
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => {
      Analytics.shared.trackAction(look.backAction)
      NavigationService.goBack()
    }}
  />
)
