import { Picker } from '@react-native-picker/picker'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

export interface SelectionControlProps<Value> {
  readonly accessibilityLabel?: string | undefined
  /** What the field looks like; the control itself can't be seen. */
  readonly children: ReactNode
  readonly enabled: boolean
  readonly items: readonly { readonly label: string; readonly value: Value }[]
  readonly selectedLabel: string
  readonly selectedValue?: Value | undefined
  readonly width?: number | undefined
  readonly onValueChange?: ((value: Value, index: number) => void) | undefined
}

/**
 * The platform's drop-down list under a face of the app's own. Without a choice Android's list
 * stands on its first item, yet it reports every pick, that one too.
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
    {/* Screen readers pass over what can't be seen, so the face speaks for the control. */}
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
  // It reaches a little past its face, so that a fingertip finds it.
  control: { height: 44, marginVertical: -2, opacity: 0 },
  face: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
