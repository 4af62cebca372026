import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SelectionControlProps } from './selectionControl'

/** Options have their index as value, because browsers would convert values to strings. */
export const SelectionControl = <Value extends number | string>({
  accessibilityLabel,
  children,
  enabled,
  items,
  onValueChange,
  selectedValue,
  width,
}: SelectionControlProps<Value>) => {
  const [isFocusShown, setFocusShown] = useState(false)
  const selected = items.findIndex(({ value }) => value === selectedValue)

  const pick = (index: number) => {
    const item = items[index]
    if (item) onValueChange?.(item.value, index)
  }

  return (
    <>
      <select
        aria-label={accessibilityLabel}
        disabled={!enabled}
        onBlur={() => setFocusShown(false)}
        onChange={({ target }) => pick(Number(target.value))}
        onClick={(event) => event.stopPropagation()}
        onFocus={({ target }) => setFocusShown(target.matches(':focus-visible'))}
        style={{ ...CONTROL, width: width ?? '100%' }}
        value={selected}
      >
        {/* An empty option until there is a choice, so that every pick is reported. */}
        {selected < 0 && <option disabled hidden value={selected} />}
        {items.map(({ label, value }, index) => (
          <option key={value} value={index}>
            {label}
          </option>
        ))}
      </select>
      <View aria-hidden style={[styles.face, isFocusShown && styles.focused]}>
        {children}
      </View>
    </>
  )
}

/** Slightly taller than the field, to be easier to press. */
const CONTROL = { cursor: 'pointer', height: 44, marginBlock: -2, opacity: 0 }

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, borderRadius: 8, pointerEvents: 'none' },
  focused: { outlineColor: '#0B57D0', outlineStyle: 'solid', outlineWidth: 2 },
})
