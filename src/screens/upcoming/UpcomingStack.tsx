import type { Route } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenWithNotices } from '@/components/draftAlert/ScreenWithNotices'
import { stackHeader } from '@/components/header/stackHeader'
import { tabBackButton, tabHeader } from '@/components/header/tabHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { NAVIGATORS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'
import { UpcomingScreen, upcomingTitle } from './UpcomingScreen'
import { UPCOMING, UPCOMING_SCREENS } from './upcoming'

const Stack = createStackNavigatorWithErrorBoundary()

const { gamesHomeButton, standingsHomeButton, teamHomeButton } = trackingValues.action

/** The tabs have a bar of their own; a flow that opens over the app waits without one. */
const TABS = new Map<string, Parameters<typeof tabHeader>[0]>([
  [NAVIGATORS.TEAM, { homeAction: teamHomeButton, premium: true }],
  [NAVIGATORS.GAME_CENTER, { homeAction: gamesHomeButton, premium: true }],
  [NAVIGATORS.PLAYERS, { homeAction: standingsHomeButton, premium: true }],
  [NAVIGATORS.LEAGUE, { homeAction: standingsHomeButton, premium: false }],
])

interface Props {
  readonly route: Route<string>
}

/** Stands in for a flow that is still to be built, with the routes that it will have. */
export const UpcomingStack = ({ route: flow }: Props) => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  const tab = TABS.get(flow.name)
  const bar = tab && {
    ...stackHeader(top, { premium: tab.premium }),
    headerLeft: tabBackButton(tab.premium),
  }
  return (
    <Stack.Navigator screenOptions={bar ?? { headerShown: false }}>
      {UPCOMING_SCREENS[flow.name]?.map((name, index) => (
        <Stack.Screen
          key={name}
          name={name}
          options={{ title: upcomingTitle(name), ...(tab && index === 0 && tabHeader(tab)) }}
        >
          {({ route }) => {
            const screen = <UpcomingScreen route={route} text={UPCOMING[flow.name]} />
            const callsToDraft = tab && index === 0 && flow.name !== NAVIGATORS.PLAYERS
            return callsToDraft ? <ScreenWithNotices>{screen}</ScreenWithNotices> : screen
          }}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  )
}
