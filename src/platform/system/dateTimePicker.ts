import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'

export interface PickerOptions {
  readonly display?: 'default' | 'spinner'
  /** The last day on offer. */
  readonly maximumDate?: Date | undefined
  readonly mode: 'date' | 'time'
  /** Where the picker opens. What isn't picked, the day or the time, stays as it is here. */
  readonly value: Date
}

/** Opens the system's picker; nothing when the user leaves it. */
export const pickDateTime = ({
  maximumDate,
  ...options
}: PickerOptions): Promise<Date | undefined> =>
  new Promise((resolve, reject) => {
    DateTimePickerAndroid.open({
      ...options,
      ...(maximumDate && { maximumDate }),
      onDismiss: () => resolve(undefined),
      onError: reject,
      onValueChange: (_event, date) => resolve(date),
      testID: 'dateTimePicker',
    })
  })
