import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'

export interface PickerOptions {
  readonly display?: 'default' | 'spinner'
  /** The last day that can be picked. */
  readonly maximumDate?: Date | undefined
  readonly mode: 'date' | 'time'
  /** The picker's initial value. Picking a day keeps its time, and picking a time keeps its day. */
  readonly value: Date
}

/** Opens the system's picker. Resolves with `undefined` if the user cancels. */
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
