import { View } from 'react-native'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { type FieldProps, FieldTexts, fieldStyles } from './Field'
import { useIsLocked } from './Lock'

interface Props extends FieldProps {
  readonly accessibilityLabel: string
  readonly disabled?: boolean | undefined
  readonly onValueChange: (value: boolean) => void
  readonly value: boolean
}

export const SwitchField = ({ disabled, subtitle, title, ...toggle }: Props) => (
  <View style={fieldStyles.field}>
    <View style={fieldStyles.head}>
      <ToggleWithWords {...toggle} disabled={useIsLocked() || disabled}>
        <FieldTexts subtitle={subtitle} title={title} />
      </ToggleWithWords>
    </View>
  </View>
)
