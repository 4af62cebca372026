import type { PickerItemProps, PickerProps } from '@react-native-picker/picker'
import { View } from 'react-native'

/** Tests pick by `fireEvent(control, 'valueChange', value, index)`: Android draws the list itself. */
export const Picker = <Value,>(props: PickerProps<Value>) => <View {...props} />

Picker.Item = <Value,>(_item: PickerItemProps<Value>) => null
