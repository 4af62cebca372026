/*
 * Shows a value that the parent owns, and lets the platform's picker propose another. A press
 * opens the picker at `selectedValue`; a choice goes to `valueChanged`, and the field changes only
 * when the parent passes the new value back. A label above and an error below complete the field.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { type PickerOptions, pickDateTime } from '@/platform/system/dateTimePicker'
import { readAsAlert } from '@/platform/system/screenReader'
import { fingertip } from '@/platform/views/fingertip'
import { formattedDate } from '@/util/calendar'
import { toTwelveHourTimeString } from '@/util/localTime'
import { defaultDropdownStyles as styles } from '../dropdown/dropdownStyles'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { INSET } from '../textInput/textInputStyles'
import { COLORS } from '../theme/colors'

interface Props extends Partial<Pick<PickerOptions, 'display' | 'maximumDate' | 'mode'>> {
  /**
   * When false, the field can't be pressed and is drawn in its disabled look.
   */
  readonly enabled?: boolean | undefined
  /**
   * Colours the label and the value even in a disabled field, but the error frame needs an enabled
   * one. An empty string counts as no error.
   */
  readonly errorText?: string | undefined
  readonly label?: string | undefined
  readonly selectedValue: Date
  readonly testID?: string | undefined
  readonly valueChanged: (value: Date) => void
}

/**
 * Spoken when there is no label, as in "Date, 09/10/2026". A further mode would need a name here
 * and a branch in `shown`, which treats whatever isn't "date" as a time.
 */
const NAMES = { date: 'Date', time: 'Time' }

/** A form field for a date or a time, which opens the platform's picker. */
export const DatePicker = ({
  display = 'spinner',
  enabled = true,
  errorText,
  label = '',
  maximumDate,
  mode = 'date',
  selectedValue,
  testID,
  valueChanged,
}: Props) => {
  const shown =
    mode === 'date' ? formattedDate({ date: selectedValue }) : toTwelveHourTimeString(selectedValue)
  const pick = async () => {
    // Nothing is reported if the picker gives no date, so the parent keeps its value.
    const picked = await pickDateTime({ display, maximumDate, mode, value: selectedValue })
    if (picked) valueChanged(picked)
  }
  return (
    <View aria-disabled={!enabled}>
      <Text
        style={[
          styles.label,
          ownStyles.label,
          !enabled && styles.disabledLabel,
          errorText && styles.errorLabel,
        ]}
      >
        {label}
      </Text>
      <Pressable
        {...fingertip({ height: 40 })}
        accessibilityLabel={`${label || NAMES[mode]}, ${shown}`}
        accessibilityRole="button"
        disabled={!enabled}
        onPress={pick}
        style={[
          styles.pickerItemContainer,
          ownStyles.field,
          enabled && errorText && styles.errorPickerItemContainer,
        ]}
        testID={testID}
      >
        <Text
          numberOfLines={1}
          style={[
            styles.pickerItemText,
            !enabled && styles.disabledPickerItemText,
            errorText && styles.errorLabel,
          ]}
        >
          {shown}
        </Text>
        <Icon
          color={enabled ? COLORS.MINE_SHAFT : COLORS.SILVER}
          name={ICON_TYPES.CHEVRON_DOWN}
          size={24}
        />
      </Pressable>
      {errorText ? (
        <Text {...readAsAlert} style={styles.errorText} testID="datePickerError">
          {errorText}
        </Text>
      ) : null}
    </View>
  )
}

/**
 * These come after the shared dropdown styles and win over them. The height of 40 is also passed
 * to `fingertip`, so the two should change together.
 */
const ownStyles = StyleSheet.create({
  // A field without a label stays level with the field beside it.
  label: { minHeight: 16 },
  field: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 40,
    justifyContent: 'space-between',
    paddingLeft: INSET,
    paddingRight: 8,
  },
})
