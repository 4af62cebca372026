import { StyleSheet, View } from 'react-native'
import { cardColumn } from '@/components/card/cardColumn'
import { Image } from '@/components/image/Image'
import { emptyListStyles } from '@/components/table/EmptyList'
import { Text } from '@/components/text/Text'
import { EMPTY_CONTENT_TEXT, type FeedType } from '@/domain/feed/feedTypes'
import { FeedPerks } from './FeedPerks'

export const EmptyFeed = ({ feedType }: { readonly feedType: FeedType }) => (
  <View style={cardColumn}>
    <View style={emptyListStyles.container}>
      <Image source={require('../../../assets/images/feed-off.png')} style={styles.picture} />
      <View style={emptyListStyles.text}>
        <Text style={emptyListStyles.header}>No Activity Yet</Text>
        <Text style={emptyListStyles.body}>{EMPTY_CONTENT_TEXT[feedType]}</Text>
      </View>
    </View>
    <FeedPerks paddingTop={30} />
  </View>
)

const styles = StyleSheet.create({ picture: { height: 120, width: 180 } })
