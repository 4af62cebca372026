/*
 * Shows a switch with its title and subtitle, using the layout of `Field` but with the texts
 * inside the toggle. Props it doesn't need itself go on to `ToggleWithWords`.
 */
import { View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { type FieldProps, FieldTexts, fieldStyles } from './Field'
import { useIsLocked } from './Lock'

interface Props extends FieldProps {
  readonly accessibilityLabel: string
  readonly disabled?: boolean | undefined
  readonly onValueChange: (value: boolean) => void
  readonly value: boolean
}

// Switches with colours of their own don't fade when they are disabled.
const DISABLED_TRACK = { false: COLORS.GALLERY, true: COLORS.ICE_COLD }

export const SwitchField = ({ disabled, subtitle, title, ...toggle }: Props) => {
  // The hook has to stand before `||`. After it, the hook would be skipped whenever `disabled` is
  // true, and React needs the same hooks on every render.
  const isDisabled = useIsLocked() || disabled
  return (
    <View style={fieldStyles.field}>
      <View style={fieldStyles.head}>
        <ToggleWithWords
          {...toggle}
          disabled={isDisabled}
          trackColor={isDisabled ? DISABLED_TRACK : undefined}
        >
          <FieldTexts subtitle={subtitle} title={title} />
        </ToggleWithWords>
      </View>
    </View>
  )
}
