import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { createTabStack } from '@/screens/tabStack/createTabStack'
import { WaiversScreen } from '@/screens/waivers/WaiversScreen'
import { waiverTabOf } from '@/screens/waivers/waiverTabOf'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { FeedDiscussionScreen } from './discussion/FeedDiscussionScreen'
import { FeedScreen } from './FeedScreen'

const discussionOf = (params: unknown) => ({ messageId: textOrEmpty(recordAt(params).messageId) })

/** The feed's tab: what goes on in the league, each discussion, and the waivers. */
export const FeedStackNavigator = createTabStack(
  NAVIGATORS.FEED,
  {
    [SCREENS.FEED.KEY]: withRouteParams(FeedScreen, () => ({})),
    [SCREENS.FEED_DISCUSSION.KEY]: withRouteParams(FeedDiscussionScreen, discussionOf, {
      anew: true,
    }),
    [SCREENS.WAIVERS.KEY]: withRouteParams(WaiversScreen, waiverTabOf),
  },
  { [SCREENS.WAIVERS.KEY]: { headerTitle: '' } },
)
