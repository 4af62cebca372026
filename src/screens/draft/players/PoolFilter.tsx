/*
 * Draws a search field and a row of position buttons without holding any state: the current name
 * and position come in as props, and input goes out through `onChange`. The caller merges each
 * change into its search, so typing keeps the position and a position button keeps the name.
 * `memo` saves redraws only while `onChange` and `positions` stay the same objects between
 * renders.
 */
import { memo, useContext } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { SearchInput } from '@/components/textInput/SearchInput'
import type { PoolFilters } from './poolList'

interface Props extends PoolFilters {
  readonly positions: readonly string[]
  /**
   * Carries only the fields that change. Typing "qui" sends `isSearching: true` with the name, a
   * button sends just `position`, and dismissing the field sends `isSearching: false` without a
   * name.
   */
  readonly onChange: (change: Partial<PoolFilters> & { readonly isSearching?: boolean }) => void
}

/** Filters the player pool by name and position. */
export const PoolFilter = memo(({ name, onChange, position, positions }: Props) => {
  const { formFactor, isTablet } = useContext(LayoutContext)
  // Phones and compact tablet windows stack the field above the buttons. Wider tablets put them
  // side by side, with a field of 352 points that may shrink.
  const isNarrow = !isTablet || formFactor.compactWidth
  return (
    <View style={isNarrow ? styles.narrow : styles.wide}>
      <View style={isNarrow ? styles.search : styles.searchBeside}>
        <SearchInput
          accessibilityLabel="Search players by name"
          onChangeText={(text) => onChange({ isSearching: true, name: text })}
          onDismiss={() => onChange({ isSearching: false })}
          onFocus={() => onChange({ isSearching: true })}
          placeholder="Search by name"
          value={name}
        />
      </View>
      <ScrollView
        contentContainerStyle={styles.positions}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.carousel}
      >
        {positions.map((option) => (
          <Button
            accessibilityLabel={`Filter by ${option}`}
            filter
            key={option}
            onPress={() => onChange({ position: option })}
            reverse={option === position}
            uppercase
          >
            {option}
          </Button>
        ))}
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  narrow: { gap: 12, paddingVertical: 12 },
  wide: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'center',
    paddingLeft: 16,
    paddingVertical: 12,
  },
  search: { paddingHorizontal: 16 },
  searchBeside: { flexShrink: 1, width: 352 },
  // Extends 2 points above and below the buttons. Otherwise it would cut off their touch areas.
  carousel: { flexGrow: 0, marginVertical: -2 },
  positions: { gap: 8, paddingHorizontal: 16, paddingVertical: 2 },
})
