import { ICON_TYPES } from '@/components/icons/iconTypes'
import type { ControlButtonProps } from './ControlButton'
import { RoundButton } from './RoundButton'

interface Props extends ControlButtonProps {
  readonly live?: boolean | undefined
  readonly playing?: boolean | undefined
}

const lookOf = ({ live, playing }: Props) => {
  if (!playing) return { glyph: ICON_TYPES.PLAY, label: 'Play' }
  return live
    ? { glyph: ICON_TYPES.STOP, label: 'Stop' }
    : { glyph: ICON_TYPES.PAUSE, label: 'Pause' }
}

export const PlayPauseStop = (props: Props) => (
  <RoundButton
    {...lookOf(props)}
    iconSize={props.iconSize}
    isFilled
    onPress={props.onPress}
    style={props.style}
    testID="controls-play-pause"
  />
)
