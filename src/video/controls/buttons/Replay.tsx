/*
 * Gives `RoundButton` a fixed look, while the press handler and the spacing come from the caller.
 */
import { ICON_TYPES } from '@/components/icons/iconTypes'
import type { ControlButtonProps } from './ControlButton'
import { RoundButton } from './RoundButton'

export const Replay = (props: ControlButtonProps) => (
  <RoundButton
    {...props}
    glyph={ICON_TYPES.REPLAY}
    isFilled
    label="Replay"
    testID="controls-replay"
  />
)
