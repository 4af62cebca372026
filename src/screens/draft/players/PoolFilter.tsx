import { memo } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { SearchInput } from '@/components/textInput/SearchInput'
import { isTablet } from '@/platform/system/device'
import type { PoolFilters } from './poolList'

interface Props extends PoolFilters {
  readonly positions: readonly string[]
  readonly onChange: (change: Partial<PoolFilters> & { readonly isSearching?: boolean }) => void
}

/** Says which players of the pool are listed. */
export const PoolFilter = memo(({ name, onChange, position, positions }: Props) => (
  <View style={isTablet() ? styles.wide : styles.narrow}>
    <View style={isTablet() ? styles.searchOnTablet : styles.search}>
      <SearchInput
        accessibilityLabel="Search players by name"
        onChangeText={(text) => onChange({ name: text })}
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
))

const styles = StyleSheet.create({
  narrow: { gap: 12, paddingVertical: 12 },
  wide: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: 12,
  },
  search: { paddingHorizontal: 16 },
  searchOnTablet: { width: 352 },
  carousel: { flexGrow: 0 },
  positions: { gap: 8, paddingHorizontal: 16 },
})
