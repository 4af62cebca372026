import { Switch } from 'react-native'
import { COLORS } from '../theme/colors'

interface Props {
  /** What is switched; the position is added to it. */
  readonly accessibilityLabel?: string | undefined
  readonly value?: boolean | undefined
  readonly onValueChange?: ((value: boolean) => void) | undefined
  readonly disabled?: boolean | undefined
  readonly thumbColor?: string | undefined
  readonly trackColor?: { readonly false: string; readonly true: string } | undefined
}

const TRACK_COLOR = { false: COLORS.SILVER, true: COLORS.CERULEAN }

/** An on/off switch; its owner holds the value. */
export const Toggle = ({
  accessibilityLabel = '',
  disabled = false,
  onValueChange,
  thumbColor = COLORS.WHITE,
  trackColor = TRACK_COLOR,
  value = false,
}: Props) => {
  // A browser's switch asks for the colour of its knob once for each position.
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
