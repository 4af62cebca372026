import { View } from 'react-native'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { type FieldProps, FieldTexts, fieldStyles } from './Field'

interface Props extends FieldProps {
  readonly accessibilityLabel: string
  readonly disabled?: boolean | undefined
  readonly onValueChange: (value: boolean) => void
  readonly value: boolean
}

export const SwitchField = ({ subtitle, title, ...toggle }: Props) => (
  <View style={fieldStyles.field}>
    <View style={fieldStyles.head}>
      <ToggleWithWords {...toggle}>
        <FieldTexts subtitle={subtitle} title={title} />
      </ToggleWithWords>
    </View>
  </View>
)
