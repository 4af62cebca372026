import { FlatList, StyleSheet, View } from 'react-native'
import { Button } from '../button/Button'

interface Option<Value> {
  readonly label: string
  readonly value: Value
}

interface Props<Value> {
  readonly options: readonly Option<Value>[]
  readonly selectedOption?: Value | null | undefined
  readonly onOptionPress: (value: Value) => void
  readonly enabled?: boolean | undefined
  readonly uppercase?: boolean | undefined
  readonly paddingHorizontal?: number | undefined
}

/** Filters side by side, one of them chosen by the owner. */
export const FilterCarousel = <Value extends number | string>({
  enabled = true,
  onOptionPress,
  options,
  paddingHorizontal = 16,
  selectedOption,
  uppercase = true,
}: Props<Value>) => (
  <FlatList
    contentContainerStyle={{ paddingHorizontal }}
    data={options}
    extraData={selectedOption}
    horizontal
    keyExtractor={({ value }) => String(value)}
    renderItem={({ item: { label, value } }) => (
      <View style={styles.option}>
        <Button
          accessibilityLabel={label}
          disabled={!enabled}
          filter
          onPress={() => {
            if (enabled) onOptionPress(value)
          }}
          reverse={value === selectedOption}
          uppercase={uppercase}
        >
          {label}
        </Button>
      </View>
    )}
    showsHorizontalScrollIndicator={false}
    style={styles.list}
  />
)

const styles = StyleSheet.create({ list: { flexGrow: 0 }, option: { marginRight: 8 } })
