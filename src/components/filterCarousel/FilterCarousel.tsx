import { useRef } from 'react'
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native'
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

/** A row of filters. It starts with the selected one in view. */
export const FilterCarousel = <Value extends number | string>({
  enabled = true,
  onOptionPress,
  options,
  paddingHorizontal = 16,
  selectedOption,
  uppercase = true,
}: Props<Value>) => {
  const list = useRef<ScrollView>(null)
  const known = useRef({ hasShown: false, middle: 0, width: 0 })

  /** Scrolls once, as soon as the list's width and the selected filter's place are known. */
  const showSelected = (measured: Partial<typeof known.current>) => {
    const { hasShown, middle, width } = Object.assign(known.current, measured)
    if (hasShown || !middle || !width) return
    known.current.hasShown = true
    if (middle > width / 2) list.current?.scrollTo({ animated: false, x: middle - width / 2 })
  }
  return (
    // There are only a few filters, so a `FlatList` wouldn't save anything.
    <ScrollView
      contentContainerStyle={[styles.row, { paddingHorizontal }]}
      horizontal
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => showSelected({ width: nativeEvent.layout.width })}
      ref={list}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
    >
      {options.map(({ label, value }) => {
        const isSelected = value === selectedOption
        const noteMiddle = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
          showSelected({ middle: layout.x + layout.width / 2 })
        return (
          <View
            key={String(value)}
            onLayout={isSelected ? noteMiddle : undefined}
            style={styles.option}
          >
            <Button
              accessibilityLabel={label}
              disabled={!enabled}
              filter
              onPress={() => {
                if (enabled) onOptionPress(value)
              }}
              reverse={isSelected}
              uppercase={uppercase}
            >
              {label}
            </Button>
          </View>
        )
      })}
    </ScrollView>
  )
}

/** Space above and below the buttons, where the list would otherwise cut off their touch areas. */
const REACH = 2

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginVertical: -REACH },
  option: { marginRight: 8 },
  row: { paddingVertical: REACH },
})
