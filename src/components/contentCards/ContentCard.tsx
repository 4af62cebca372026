/*
 * Chooses a card by the type of a content item and binds the matching press handler to that item.
 * The chosen card is wrapped in a column with space below it.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ContentItem } from '@/domain/content/contentSlice'
import { cardColumn } from '../card/cardColumn'
import { ArticleCard } from './ArticleCard'
import { VideoCard } from './VideoCard'

interface Props {
  readonly item: ContentItem
  readonly onArticleCardPress: (item: ContentItem) => void
  readonly onPromoCardPress: (item: ContentItem) => void
  readonly onVideoCardPress: (item: ContentItem) => void
}

/**
 * A plain function rather than a component: the caller must see the null for unknown types, and an
 * element would be truthy even if it drew nothing.
 */
const cardOf = ({ item, ...presses }: Props) => {
  const { author, displayTitle, duration, imageUrl, publishDate, title } = item
  switch (item.type) {
    case 'article':
      return (
        <ArticleCard
          authorName={author}
          date={publishDate}
          imageUrl={imageUrl}
          onPress={() => presses.onArticleCardPress(item)}
          title={title}
        />
      )
    case 'video':
      return (
        <VideoCard
          date={publishDate}
          imageUrl={imageUrl}
          onPress={() => presses.onVideoCardPress(item)}
          runTimeSecs={duration ?? 0}
          testID="VIDEO_CARD"
          title={title}
        />
      )
    // A promotion shows `displayTitle` instead of `title`, and has neither date nor author.
    case 'promo':
      return (
        <ArticleCard
          imageUrl={imageUrl}
          onPress={() => presses.onPromoCardPress(item)}
          title={displayTitle}
        />
      )
    default:
      return null
  }
}

/** The card of an article, a video or a promotion. Draws nothing for other content. */
export const ContentCard = memo((props: Props) => {
  const card = cardOf(props)
  // Without a card the wrapper is left out too, so skipped content leaves no gap of 16 in the
  // list.
  return card && <View style={[cardColumn, styles.row]}>{card}</View>
})

const styles = StyleSheet.create({ row: { paddingBottom: 16 } })
