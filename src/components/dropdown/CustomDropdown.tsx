/*
 * Shows the current option on a button and the full list in an `OptionSheet`. The parent owns the
 * value; this component keeps only whether the list is open. A press on a row reports its value
 * and closes the list, while closing the sheet reports nothing. Props not named in the signature
 * are collected in `look` and choose the styles.
 */
import { type ComponentType, type ReactNode, useCallback, useRef, useState } from 'react'
import { type LayoutChangeEvent, Pressable, type ScrollView } from 'react-native'
import { fingertip } from '@/platform/views/fingertip'
import { spokenName } from '../button/spokenName'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { READABLE } from '../theme/readable'
import { chooseDropdownStyles, customDropdownStyles, type DropdownLook } from './dropdownStyles'
import { type DropdownOption, OptionRow } from './OptionRow'
import { OptionSheet } from './OptionSheet'

interface Props<Value> extends DropdownLook {
  /**
   * The values serve as React keys, so they must be unique within the list.
   */
  readonly options: readonly DropdownOption<Value>[]
  /**
   * If it is missing or matches no option, the button shows the first option but no row is marked
   * as current.
   */
  readonly value?: Value | undefined
  /**
   * Also called when the current option is pressed again.
   */
  readonly onChange: (value: Value) => void
  readonly accessibilityHint?: string | undefined
  readonly accessibilityLabel?: string | undefined
  /** Replaces the button. `open` opens the options. */
  readonly renderButton?: ((open: () => void) => ReactNode) | undefined
  /** Shown above the options, and scrolls with them. */
  readonly renderListHeader?: ComponentType | undefined
}

/** A dropdown with the app's own list, whose options can have a second line. */
export const CustomDropdown = <Value extends number | string>({
  accessibilityHint,
  accessibilityLabel,
  onChange,
  options,
  renderButton,
  renderListHeader: ListHeader,
  value,
  ...look
}: Props<Value>) => {
  const [isOpen, setOpen] = useState(false)
  const open = () => setOpen(true)
  // Keeps the same identity between renders, so the sheet doesn't get a new `onClose` each time.
  const close = useCallback(() => setOpen(false), [])
  // Handed to the sheet, and used once the current row knows its position. A row 48 high at y 96
  // scrolls the list to 96 - 48 = 48, which leaves one row's height visible above it.
  const list = useRef<ScrollView>(null)
  /** Scrolls to the current option. The one above stays in view, to show that the list scrolls. */
  const showCurrent = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    list.current?.scrollTo({ animated: false, y: layout.y - layout.height })
  const styles = chooseDropdownStyles(look)
  // `??` falls back only when nothing was found. With no options at all, `shown` is undefined and
  // the button has no text.
  const shown = options.find((option) => option.value === value) ?? options[0]
  const shownLabel = shown?.shortLabel ?? shown?.label

  // `chosen` goes to the parent before the list closes; the new text appears on the button once
  // the parent passes the value back.
  const choose = (chosen: Value) => {
    onChange(chosen)
    close()
  }

  // A custom button gets nothing but `open`, so it must bring its own label, hint and role.
  // `accessibilityLabel` still names the sheet.
  return (
    <>
      {renderButton ? (
        renderButton(open)
      ) : (
        <Pressable
          accessibilityHint={accessibilityHint}
          accessibilityLabel={spokenName(shownLabel, accessibilityLabel)}
          {...fingertip({ height: 40 })}
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={open}
          style={[
            customDropdownStyles.pickerItemContainer,
            styles.pickerItemContainer,
            isOpen && styles.selectedPickerItemContainer,
          ]}
        >
          <Text numberOfLines={1} style={styles.pickerItemText} testID="buttonLabel">
            {shownLabel}
          </Text>
          <Icon
            color={look.filter ? READABLE.CERULEAN : COLORS.MINE_SHAFT}
            name={ICON_TYPES.CHEVRON_DOWN}
            size={24}
          />
        </Pressable>
      )}
      <OptionSheet
        header={ListHeader && <ListHeader />}
        label={accessibilityLabel}
        listRef={list}
        onClose={close}
        visible={isOpen}
      >
        {options.map((option) => (
          <OptionRow
            isCurrent={option.value === value}
            key={option.value}
            onLayout={option.value === value ? showCurrent : undefined}
            onPress={() => choose(option.value)}
            option={option}
          />
        ))}
      </OptionSheet>
    </>
  )
}
