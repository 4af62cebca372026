/*
 * Draws the cards that the user can choose from, all in one view on a tablet and in a horizontal
 * list elsewhere. Both layouts take their tiles from `tileOf`, so a tap does the same in either:
 * it is tracked and then passed to `watch`. The selected card is recognised by identity, so
 * `chosen.card` must be one of the objects in `cards`, not a copy.
 */
import { useEffect, useRef } from 'react'
import { FlatList, View } from 'react-native'
import { WatchCard } from '@/components/watchCard/WatchCard'
import { isTablet } from '@/platform/system/device'
import { hasMotion } from '@/platform/system/motion'
import { GameCard } from '@/screens/gameCenter/scoreboard/GameCard'
import type { ChannelChangerCard } from '../channelChangerCard'
import { trackCardTap } from './trackCardTap'
import type { Channels } from './useChannels'
import { CARD_GAP, CARD_WIDTH, watchScreenStyles as styles } from './watchScreenStyles'

interface TileProps {
  readonly card: ChannelChangerCard
  readonly onPress: (() => void) | undefined
  readonly selected: boolean
}

export const ChannelTile = ({ card, onPress, selected }: TileProps) => {
  // This check narrows the union: below it the card is a `ShowCard`, whose `image` and `video` are
  // required.
  if (card.cardType === 'game') {
    return <GameCard {...card} dark onPress={onPress} selected={selected} />
  }
  const { cardType, image, video } = card
  // The QOR Network shows its own name, not that of its current show.
  const name = (cardType !== 'qorNetwork' && video.episodeTitle) || video.title
  return (
    // `WatchCard` has the same label for all shows, so the group adds the name.
    <View accessibilityLabel={name} role="group">
      <WatchCard
        cover={typeof image === 'string'}
        dark
        image={image}
        onPress={onPress}
        selected={selected}
      />
    </View>
  )
}

const keyOf = ({ id }: ChannelChangerCard) => id

/**
 * The distance from the start of one card to the start of the next. The scroll offset is right
 * only while the styles use the same width and gap.
 */
const STEP = CARD_WIDTH + CARD_GAP

/** The games, shows and channels to choose from. */
export const ChannelChanger = ({ cards, chosen, watch }: Channels) => {
  // -1 means that nothing is chosen, or that the chosen card isn't in the list.
  const place = chosen.card ? cards.indexOf(chosen.card) : -1
  const row = useRef<FlatList>(null)
  // Depends on the place alone, so a render that leaves the card where it was doesn't undo the
  // user's own scrolling.
  useEffect(() => {
    // Scrolls to the playing card, with the end of the previous card in view.
    if (place < 0) return
    // For the third card `place` is 2, which gives an offset of 1.5 steps: half a step before that
    // card. On a tablet there is no `FlatList`, so the ref stays null and nothing scrolls.
    row.current?.scrollToOffset({ animated: hasMotion(), offset: (place - 0.5) * STEP })
  }, [place])

  const tileOf = (card: ChannelChangerCard) => {
    const press = () => {
      // `indexOf` counts from 0 and the tracked position from 1, so the first of five cards is
      // passed as 1 and 5.
      trackCardTap(card, cards.indexOf(card) + 1, cards.length)
      watch(card)
    }
    return <ChannelTile card={card} onPress={press} selected={card === chosen.card} />
  }
  if (isTablet()) {
    return (
      <View style={styles.tabletGamesListContainer}>
        {cards.map((card) => (
          <View key={card.id} style={styles.gamesListCardContainer}>
            {tileOf(card)}
          </View>
        ))}
      </View>
    )
  }
  return (
    <FlatList
      contentContainerStyle={styles.gamesListContentContainer}
      data={cards}
      horizontal
      keyExtractor={keyOf}
      ref={row}
      renderItem={({ item }) => <View style={styles.gamesListCardContainer}>{tileOf(item)}</View>}
      showsHorizontalScrollIndicator={false}
      style={styles.gamesListContainer}
    />
  )
}
