import { NAVIGATORS } from '@/navigation/screens'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { AskedWaivers } from '@/screens/waivers/AskedWaivers'
import { FeedDiscussionScreen } from './discussion/FeedDiscussionScreen'
import { FeedScreen } from './FeedScreen'

export const FeedStackNavigator = createTabStack(NAVIGATORS.FEED, {
  feed: FeedScreen,
  'feed-discussion': FeedDiscussionScreen,
  waivers: AskedWaivers,
})
