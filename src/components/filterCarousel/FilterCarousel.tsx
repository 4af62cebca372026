import { useRef } from 'react'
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

/** Filters side by side, one of them chosen by the owner; it is in view from the start. */
export const FilterCarousel = <Value extends number | string>({
  enabled = true,
  onOptionPress,
  options,
  paddingHorizontal = 16,
  selectedOption,
  uppercase = true,
}: Props<Value>) => {
  const list = useRef<FlatList<Option<Value>>>(null)
  const known = useRef({ content: false, hasShown: false, list: false })

  /** Once it is known how wide the list is and how wide what it holds, whichever comes last. */
  const showSelected = (measured: 'content' | 'list') => {
    known.current[measured] = true
    const { content, hasShown, list: isListKnown } = known.current
    if (!content || !isListKnown || hasShown) return
    known.current.hasShown = true
    const index = options.findIndex(({ value }) => value === selectedOption)
    if (index > 0) list.current?.scrollToIndex({ animated: false, index, viewPosition: 0.5 })
  }
  return (
    <FlatList
      contentContainerStyle={{ paddingHorizontal }}
      data={options}
      extraData={selectedOption}
      horizontal
      keyExtractor={({ value }) => String(value)}
      onContentSizeChange={() => showSelected('content')}
      onLayout={() => showSelected('list')}
      // One that isn't drawn yet is so far away that nobody misses it.
      onScrollToIndexFailed={() => undefined}
      ref={list}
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
}

const styles = StyleSheet.create({ list: { flexGrow: 0 }, option: { marginRight: 8 } })
