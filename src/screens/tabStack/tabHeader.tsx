import type { StackNavigationOptions } from '@react-navigation/stack'
import { StyleSheet, View } from 'react-native'
import { HeaderButton } from '@/components/header/HeaderButton'
import { HomeButton } from '@/components/header/HomeButton'
import {
  HEADER_ICON_COLOR_DARK,
  HEADER_ICON_COLOR_LIGHT,
  HEADER_ICON_ROOM,
  navigationStyles,
} from '@/components/header/navigationStyles'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LeagueSwitcher } from '@/components/leagueSwitcher/LeagueSwitcher'
import { VeloraButton } from '@/components/velora/VeloraButton'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import type { ActionTrackingData, ViewTrackingData } from '@/tracking/trackingData'
import { WatchButton } from '@/watch/callToAction/WatchButton'

export interface TabLook {
  /** Report of a press on the back button. */
  readonly backAction?: ActionTrackingData
  readonly backTestID?: string
  /** Report of a press on the home button. */
  readonly homeAction: ActionTrackingData
  readonly premium: boolean
  /** Page view of the first screen. */
  readonly view: ViewTrackingData
}

const iconColor = ({ premium }: TabLook) =>
  premium ? HEADER_ICON_COLOR_LIGHT : HEADER_ICON_COLOR_DARK

/** Header of a tab's first screen: home, Velora and live-game buttons, and the league switcher. */
export const tabHeader = (look: TabLook): StackNavigationOptions => {
  // Created once. Screens that open or close in this tab draw the header again, but React skips
  // unchanged elements.
  const home = (
    <HomeButton
      color={iconColor(look)}
      report={() => Analytics.shared.trackAction(look.homeAction)}
    />
  )
  const tools = (
    <View style={[navigationStyles.headerIconContainer, styles.tools]}>
      <VeloraButton fromAnalytics={look.view} />
      <WatchButton dark={!look.premium} />
    </View>
  )
  const switcher = <LeagueSwitcher velora={look.premium} />
  return {
    headerLeft: () => home,
    headerLeftContainerStyle: styles.left,
    headerRight: () => tools,
    headerRightContainerStyle: styles.right,
    headerTitle: () => switcher,
    headerTitleContainerStyle: styles.title,
  }
}

/** The back button on all screens of a tab but the first. */
export const tabBackButton = (look: TabLook) => {
  const back = (
    <HeaderButton
      accessibilityHint="Navigate to the previous screen"
      accessibilityLabel="Go back"
      color={iconColor(look)}
      icon={ICON_TYPES.CHEVRON_LEFT}
      onPress={() => {
        Analytics.shared.trackAction(look.backAction)
        NavigationService.goBack()
      }}
      testID={look.backTestID}
    />
  )
  return () => back
}

const SECOND_BUTTON = 40

const styles = StyleSheet.create({
  // Short titles are centred; long ones use all the space between the buttons.
  left: { minWidth: HEADER_ICON_ROOM },
  right: { minWidth: HEADER_ICON_ROOM + SECOND_BUTTON },
  title: { flexShrink: 1, marginHorizontal: 0, maxWidth: '100%' },
  tools: { gap: 8 },
})
