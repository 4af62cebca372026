/*
 * Shows a player's news as one list of cards that grows on demand. getPlayerNews turns four lists
 * into one stream, the component cuts it to the current length, and NewsItem picks a card for each
 * entry by its source. The length is local state, so it lasts while the component stays mounted,
 * even if the player changes.
 */
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { Analytics } from '@/config/analytics/Analytics'
import { trackingValues } from '@/tracking/trackingValues'
import type { OverviewProps } from '../profileTabProps'
import { NewsCard } from './NewsCard'
import { getPlayerNews, type ProfileNewsItem } from './playerNews'
import { TrackingCard } from './TrackingCard'
import { TweetCard } from './TweetCard'

const NEWS_AT_ONCE = 4

type NewsProps = Pick<OverviewProps, 'onSocialMediaCardPress' | 'player'>

/** Reports, posts and tracking notes in one list. Each press on "See More" adds some. */
export const LatestNews = ({ onSocialMediaCardPress, player }: NewsProps) => {
  const { knqNews, news, research, socialMediaPosts } = player ?? {}
  // Depends on the four lists, not on player, so a new player object with the same lists doesn't
  // rebuild the stream.
  const stream = useMemo(
    () => getPlayerNews(news, socialMediaPosts, knqNews, research),
    [knqNews, news, research, socialMediaPosts],
  )
  // A count, used as the exclusive end of the slice. With 10 entries it goes 4, 8, 12: the slice
  // then ends at 10, and the button goes away since 10 > 12 is false.
  const [lastNewsIndex, setLastNewsIndex] = useState(NEWS_AT_ONCE)
  const onSeeMoreNews = () => {
    Analytics.shared.trackAction(trackingValues.action.playerProfileNewsShowMore)
    setLastNewsIndex(lastNewsIndex + NEWS_AT_ONCE)
  }
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!stream.length) return null
  return (
    <>
      <SectionHeader paddingHorizontal={8}>
        <SectionHeaderSubhead>Latest news</SectionHeaderSubhead>
      </SectionHeader>
      <View style={styles.cards}>
        {stream.slice(0, lastNewsIndex).map((item) => (
          <NewsItem item={item} key={item.id} onSocialMediaCardPress={onSocialMediaCardPress} />
        ))}
        {stream.length > lastNewsIndex ? (
          <Button accessibilityLabel="See more" onPress={onSeeMoreNews} tertiary>
            See More
          </Button>
        ) : null}
      </View>
    </>
  )
}

interface ItemProps extends Pick<NewsProps, 'onSocialMediaCardPress'> {
  readonly item: ProfileNewsItem
}

const NewsItem = ({ item, onSocialMediaCardPress }: ItemProps) => {
  if (item.source === 'news') return <NewsCard {...item} />
  if (item.source === 'knq') return <TrackingCard {...item} />
  // onSocialMediaCardPress is called while rendering and returns the handler for this post's
  // noteId.
  return (
    <TweetCard
      {...item}
      authorHandle={`@${item.authorHandle}`}
      onPress={onSocialMediaCardPress(item.noteId)}
    />
  )
}

const styles = StyleSheet.create({ cards: { gap: 8, padding: 8 } })
