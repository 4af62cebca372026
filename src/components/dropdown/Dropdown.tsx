import { Children, isValidElement, type ReactNode } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { readAsAlert } from '@/platform/system/screenReader'
import { SelectionControl } from '@/platform/views/selectionControl'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { chooseDropdownStyles, type DropdownLook } from './dropdownStyles'

interface OptionProps<Value> {
  readonly label: string
  readonly value: Value
}

/** An option. It is never drawn, because the platform's list reads its properties. */
const Option = (_option: OptionProps<number | string>) => null

interface Props<Value> extends DropdownLook {
  readonly accessibilityLabel?: string | undefined
  /** `Dropdown.Option` elements. Those without a label aren't offered. */
  readonly children?: ReactNode
  readonly enabled?: boolean | undefined
  readonly errorText?: string | undefined
  readonly label?: string | undefined
  /** Default: the option with an empty value. */
  readonly selectedValue?: Value | undefined
  readonly testID?: string | undefined
  readonly width?: number | undefined
  /** `index` counts only options with a label. */
  readonly onValueChange?: ((value: Value, index: number) => void) | undefined
}

/**
 * Keeps touches of the field from pressing the area around it. The field doesn't respond to them
 * itself, because Android would then take them from the native list.
 */
const keepInField = (touch: GestureResponderEvent) => {
  touch.stopPropagation()
  return false
}

/** A dropdown with the platform's own list. */
export const Dropdown = <Value extends number | string>({
  accessibilityLabel,
  children,
  enabled = true,
  errorText,
  label,
  onValueChange,
  selectedValue,
  testID,
  width,
  ...look
}: Props<Value>) => {
  const styles = chooseDropdownStyles(look)
  const options = Children.toArray(children)
    .filter((child) => isValidElement<OptionProps<Value>>(child))
    .map(({ props }) => props)
  const selected = options.find(({ value }) => value === (selectedValue ?? ''))
  return (
    <View aria-disabled={!enabled}>
      {label ? (
        <Text
          style={[styles.label, !enabled && styles.disabledLabel, errorText && styles.errorLabel]}
          testID="dropdownLabel"
        >
          {label}
        </Text>
      ) : null}
      <View onStartShouldSetResponder={keepInField} style={ownStyles.field} testID={testID}>
        <SelectionControl
          accessibilityLabel={accessibilityLabel ?? label}
          enabled={enabled}
          items={options.filter((option) => option.label)}
          onValueChange={onValueChange}
          selectedLabel={selected?.label ?? ''}
          selectedValue={selected?.value}
          width={width}
        >
          <View
            style={[
              ownStyles.face,
              styles.pickerItemContainer,
              errorText && styles.errorPickerItemContainer,
            ]}
          >
            <Text
              numberOfLines={1}
              style={[styles.pickerItemText, !enabled && styles.disabledPickerItemText]}
              testID="selectedOptionLabel"
            >
              {selected?.label}
            </Text>
            <Icon
              color={enabled ? COLORS.MINE_SHAFT : COLORS.SILVER}
              name={ICON_TYPES.CHEVRON_DOWN}
              size={24}
            />
          </View>
        </SelectionControl>
      </View>
      {errorText ? (
        <Text {...readAsAlert} style={styles.errorText}>
          {errorText}
        </Text>
      ) : null}
    </View>
  )
}

Dropdown.Option = Option

const ownStyles = StyleSheet.create({
  field: { height: 40 },
  face: {
    alignItems: 'center',
    flexDirection: 'row',
    height: '100%',
    justifyContent: 'center',
    // Lets "Week 7 - Current" fit beside another filter on a phone 360 points wide.
    paddingHorizontal: 4,
  },
})
