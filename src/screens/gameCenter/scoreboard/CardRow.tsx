/*
 * Lays out cards of one fixed width in a horizontally scrolling list, where the caller supplies
 * the items, their keys and the content of each card.
 */
import type { ReactElement } from 'react'
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'

interface Props<Item> {
  readonly cardWidth: number
  readonly data: readonly Item[]
  readonly keyOf: (item: Item, index: number) => string
  readonly renderCard: (item: Item) => ReactElement
}

export const CardRow = <Item,>({ cardWidth, data, keyOf, renderCard }: Props<Item>) => {
  // Follows the window's size, so the first batch does too: cards 150 wide in a window 400 wide
  // give ceil(2.67) = 3.
  const { width } = useWindowDimensions()
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={data}
      horizontal
      // Draws only the visible cards first.
      initialNumToRender={Math.ceil(width / cardWidth)}
      keyExtractor={keyOf}
      renderItem={({ item }) => <View style={{ width: cardWidth }}>{renderCard(item)}</View>}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
    />
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  // `paddingBottom` leaves space for the cards' shadows.
  content: { gap: 8, paddingBottom: 2, paddingHorizontal: 8 },
})
