import type { PickerItemProps, PickerProps } from '@react-native-picker/picker'
import { View } from 'react-native'

/** The options aren’t drawn. Pick one with `fireEvent(picker, 'valueChange', value, index)`. */
export const Picker = <Value,>(props: PickerProps<Value>) => <View {...props} />

Picker.Item = <Value,>(_item: PickerItemProps<Value>) => null
