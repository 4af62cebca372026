/*
 * Fills the league feed when it has no items to show, with a message chosen by the current filter
 * and the perks promotion below it.
 */
import { View } from 'react-native'
import { cardColumn } from '@/components/card/cardColumn'
import { EmptyList } from '@/components/table/EmptyList'
import { EMPTY_CONTENT_TEXT, type FeedType } from '@/domain/feed/feedTypes'
import { FeedPerks } from './FeedPerks'

export const EmptyFeed = ({ feedType }: { readonly feedType: FeedType }) => (
  <View style={cardColumn}>
    <EmptyList
      body={EMPTY_CONTENT_TEXT[feedType]}
      header="No Activity Yet"
      picture={require('../../../assets/images/feed-off.png')}
    />
    <FeedPerks paddingTop={30} />
  </View>
)
