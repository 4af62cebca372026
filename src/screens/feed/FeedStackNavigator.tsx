import { NAVIGATORS } from '@/navigation/screens'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { WaiversOfRoute } from '@/screens/waivers/WaiversOfRoute'
import { FeedDiscussionScreen } from './discussion/FeedDiscussionScreen'
import { FeedScreen } from './FeedScreen'

export const FeedStackNavigator = createTabStack(NAVIGATORS.FEED, {
  feed: FeedScreen,
  'feed-discussion': FeedDiscussionScreen,
  // Has its title here, too, so that the user sees where the feed's card has led.
  waivers: WaiversOfRoute,
})
