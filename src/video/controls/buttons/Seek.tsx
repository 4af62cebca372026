/*
 * Derives a whole seek button from one signed number: the sign selects the direction, the absolute
 * value the icon and the label. For -10, these are `ic_back_10` and "Seek 10 Seconds Backward",
 * and a press reports -10.
 */
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import type { ControlButtonProps } from './ControlButton'
import { RoundButton } from './RoundButton'

const { SEEK_BACKWARD, SEEK_FORWARD } = FRAMEWORK_TYPES.CONTROLS

interface Props extends Omit<ControlButtonProps, 'onPress'> {
  /** In seconds; negative to go back. */
  readonly distance?: number | undefined
  readonly onPress?: ((distance: number) => void) | undefined
}

export const Seek = ({ distance = 10, onPress, ...look }: Props) => {
  const isForward = distance > 0
  // This becomes part of the icon's name, so a new distance needs a glyph of that name.
  const seconds = Math.abs(distance)
  return (
    <RoundButton
      {...look}
      glyph={`ic_${isForward ? 'forward' : 'back'}_${seconds}`}
      label={`Seek ${seconds} Seconds ${isForward ? 'Forward' : 'Backward'}`}
      nativeID={isForward ? SEEK_FORWARD : SEEK_BACKWARD}
      onPress={() => onPress?.(distance)}
      testID={`controls-seek-${isForward ? 'forward' : 'backward'}: ${distance}`}
    />
  )
}
