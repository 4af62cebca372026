/*
 * Shows the free games as a row of cards that scrolls sideways, with the sponsors' disclosures
 * below it. Both parts go through the same filtered `games`, so a disclosure never appears for a
 * game that has no card.
 */
import { FlatList, StyleSheet } from 'react-native'
import { SPONSORS } from '@/components/freeToPlay/games'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import type { ContentItem } from '@/domain/content/contentSlice'
import { FreeToPlayCard } from './FreeToPlayCard'
import { FREE_TO_PLAY_GAME_SLUGS } from './freeToPlayGames'

interface Props {
  readonly data: readonly ContentItem[]
  readonly environment: string
  readonly userId: string
}

export const FreeToPlayCarousel = ({ data, ...user }: Props) => {
  // Entries with a slug outside of the map are dropped here, before `FreeToPlayCard` could take
  // them for its default game.
  const games = data.filter(({ slug }) => FREE_TO_PLAY_GAME_SLUGS.has(slug))
  return (
    <>
      <FlatList
        contentContainerStyle={styles.cards}
        data={games}
        horizontal
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <FreeToPlayCard {...user} item={item} />}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
      />
      {games.map(({ id, slug }) => {
        const game = FREE_TO_PLAY_GAME_SLUGS.get(slug)
        // After the filter `game` is set, but `get` is typed as possibly undefined. A game without
        // a sponsor, or a sponsor without a disclosure, adds no text.
        const disclosure = game && SPONSORS[game]?.disclosure
        return disclosure ? (
          <Text key={id} style={styles.disclosure}>
            {disclosure}
          </Text>
        ) : null
      })}
    </>
  )
}

const styles = StyleSheet.create({
  // Shows the cards' shadows outside of the list.
  list: { overflow: 'visible' },
  cards: { gap: 8 },
  disclosure: {
    fontFamily: FONTS.TITILLIUM_WEB_LIGHT,
    fontSize: 10,
    lineHeight: 16,
    paddingTop: 8,
  },
})
