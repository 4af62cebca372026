import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenWithNotices } from '@/components/draftAlert/ScreenWithNotices'
import { stackHeader } from '@/components/header/stackHeader'
import { tabBackButton, tabHeader } from '@/components/header/tabHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { UpcomingScreen } from '@/screens/upcoming/UpcomingScreen'
import { trackingValues } from '@/tracking/trackingValues'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { FeedDiscussionScreen } from './discussion/FeedDiscussionScreen'
import { FeedScreen } from './FeedScreen'

const Stack = createStackNavigatorWithErrorBoundary()

const { feedHomeButton } = trackingValues.action
const { FEED, FEED_DISCUSSION, WAIVERS } = SCREENS

const Feed = () => (
  <ScreenWithNotices>
    <FeedScreen />
  </ScreenWithNotices>
)

const Discussion = withRouteParams(FeedDiscussionScreen, (params) => ({
  messageId: textOrEmpty(recordAt(params).messageId),
}))

/** The feed's tab: what goes on in the league, each discussion, and the waivers. */
export const FeedStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  return (
    <Stack.Navigator
      screenOptions={{ ...stackHeader(top), headerLeft: tabBackButton(false, feedHomeButton) }}
    >
      <Stack.Screen
        component={Feed}
        name={FEED.KEY}
        options={{
          title: FEED.TITLE,
          ...tabHeader({ homeAction: feedHomeButton, premium: false }),
        }}
      />
      <Stack.Screen
        component={Discussion}
        name={FEED_DISCUSSION.KEY}
        options={{ title: FEED_DISCUSSION.TITLE }}
      />
      <Stack.Screen
        component={UpcomingScreen}
        name={WAIVERS.KEY}
        options={{ headerTitle: '', title: WAIVERS.TITLE }}
      />
    </Stack.Navigator>
  )
}
