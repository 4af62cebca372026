import { Picker } from '@react-native-picker/picker'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

export interface SelectionControlProps<Value> {
  readonly accessibilityLabel?: string | undefined
  /** The visible field. The control itself is transparent. */
  readonly children: ReactNode
  readonly enabled: boolean
  readonly items: readonly { readonly label: string; readonly value: Value }[]
  readonly selectedLabel: string
  readonly selectedValue?: Value | undefined
  readonly width?: number | undefined
  readonly onValueChange?: ((value: Value, index: number) => void) | undefined
}

/**
 * The platform's drop-down list, with a field in the app's style over it. Without a choice, Android
 * selects the first item, but still reports when the user picks it.
 */
export const SelectionControl = <Value extends number | string>({
  accessibilityLabel,
  children,
  enabled,
  items,
  onValueChange,
  selectedLabel,
  selectedValue,
  width,
}: SelectionControlProps<Value>) => (
  <>
    <Picker
      enabled={enabled}
      mode="dropdown"
      {...(onValueChange && { onValueChange })}
      {...(selectedValue !== undefined && { selectedValue })}
      style={[styles.control, { width: width ?? '100%' }]}
      testID="selectionControl"
    >
      {items.map(({ label, value }) => (
        <Picker.Item key={value} label={label} value={value} />
      ))}
    </Picker>
    {/* Screen readers skip the transparent control, so this view has its label. */}
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="combobox"
      accessibilityState={{ disabled: !enabled }}
      accessibilityValue={{ text: selectedLabel }}
      accessible
      style={styles.face}
    >
      {children}
    </View>
  </>
)

const styles = StyleSheet.create({
  // Slightly taller than the field, to be easier to press.
  control: { height: 44, marginVertical: -2, opacity: 0 },
  face: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
