import { Switch } from 'react-native'
import { COLORS } from '../theme/colors'

interface Props {
  /** The name of the setting. "on" or "off" is added to it. */
  readonly accessibilityLabel?: string | undefined
  readonly value?: boolean | undefined
  readonly onValueChange?: ((value: boolean) => void) | undefined
  readonly disabled?: boolean | undefined
  readonly thumbColor?: string | undefined
  readonly trackColor?: { readonly false: string; readonly true: string } | undefined
}

const TRACK_COLOR = { false: COLORS.SILVER, true: COLORS.CERULEAN }

export const Toggle = ({
  accessibilityLabel = '',
  disabled = false,
  onValueChange,
  thumbColor = COLORS.WHITE,
  trackColor = TRACK_COLOR,
  value = false,
}: Props) => {
  // In browsers, a switch has one colour for its knob when on and one when off.
  const knob = { activeThumbColor: thumbColor, thumbColor }
  return (
    <Switch
      {...knob}
      accessibilityLabel={`${accessibilityLabel} ${value ? 'on' : 'off'}`.trim()}
      accessible
      disabled={disabled}
      onValueChange={onValueChange}
      trackColor={trackColor}
      value={value}
    />
  )
}
