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

/** Filters side by side, one of them chosen by the owner; it is in view from the start. */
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

  /** Once it is known how wide the list is and where the chosen filter stands, whichever comes last. */
  const showSelected = (measured: Partial<typeof known.current>) => {
    const { hasShown, middle, width } = Object.assign(known.current, measured)
    if (hasShown || !middle || !width) return
    known.current.hasShown = true
    if (middle > width / 2) list.current?.scrollTo({ animated: false, x: middle - width / 2 })
  }
  return (
    // There are few of them: a list that draws what is in view would cost more than it saves.
    <ScrollView
      contentContainerStyle={[styles.row, { paddingHorizontal }]}
      horizontal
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

/** Of a button's reach, which a list would cut off at its edge. */
const REACH = 2

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginVertical: -REACH },
  option: { marginRight: 8 },
  row: { paddingVertical: REACH },
})
