/*
 * Lays out one row of the feed: the card, then the ads due at its position. `index` decides about
 * the ads, and the other props go to `FeedItemCard` unchanged.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { PageBanner } from '@/components/ads/PageBanner'
import { cardColumn } from '@/components/card/cardColumn'
import type { FeedSources } from './cardProps'
import { FeedItemCard } from './FeedItemCard'
import { FeedPerks } from './FeedPerks'
import { FEED_AD } from './feedAds'
import type { DisplayedItem } from './feedItems'
import type { Post } from './PostInput'

interface Props {
  readonly index: number
  readonly item: DisplayedItem
  readonly onWrite: (post: Post) => void
  readonly sources: FeedSources
}

/**
 * Rows count from one, so indexes 4, 9 and 14 get a `Bling`. Index 0 gives 1 % 5 = 1 and gets its
 * banner from a check of its own.
 */
const ITEMS_PER_AD = 5

/** A feed item. The first and every fifth have ads below them. */
export const FeedRow = memo(({ index, ...card }: Props) => (
  <View style={[cardColumn, styles.row]}>
    <FeedItemCard {...card} />
    {(index + 1) % ITEMS_PER_AD === 0 ? <Bling banner2 {...FEED_AD} /> : null}
    {index === 0 ? (
      <>
        <PageBanner {...FEED_AD} />
        <FeedPerks paddingTop={8} />
      </>
    ) : null}
  </View>
))

const styles = StyleSheet.create({ row: { gap: 16, paddingBottom: 16 } })
