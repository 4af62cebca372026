import type { StackNavigationOptions } from '@react-navigation/stack'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LeagueSwitcher } from '@/components/leagueSwitcher/LeagueSwitcher'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import type { ActionTrackingData } from '@/tracking/trackingData'
import { HeaderButton } from './HeaderButton'
import { HEADER_ICON_COLOR_DARK, HEADER_ICON_COLOR_LIGHT } from './navigationStyles'

interface Tab {
  /** What a press on the way home is reported as. */
  readonly homeAction: ActionTrackingData
  readonly premium: boolean
}

const iconColor = (premium: boolean) => (premium ? HEADER_ICON_COLOR_LIGHT : HEADER_ICON_COLOR_DARK)

/** For a tab's first screen: the way home, and whose team all tabs show. */
export const tabHeader = ({ homeAction, premium }: Tab): StackNavigationOptions => ({
  headerLeft: () => (
    <HeaderButton
      accessibilityHint="Navigates to the Home Screen"
      accessibilityLabel="Navigate Home"
      color={iconColor(premium)}
      icon={ICON_TYPES.VUZAZAD_HOME}
      onPress={() => {
        Analytics.shared.trackAction(homeAction)
        NavigationService.navigate(SCREENS.HOME.KEY)
      }}
    />
  ),
  headerTitle: () => <LeagueSwitcher velora={premium} />,
})

/** For the screens above a tab's first one. `action` is what a press is reported as. */
export const tabBackButton = (premium: boolean, action?: ActionTrackingData) => () => (
  <HeaderButton
    accessibilityHint="Navigate to the previous screen"
    accessibilityLabel="Go back"
    color={iconColor(premium)}
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => {
      Analytics.shared.trackAction(action)
      NavigationService.goBack()
    }}
  />
)
