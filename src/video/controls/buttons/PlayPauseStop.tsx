/*
 * Picks the icon and label of the main playback button from the player's state and leaves the
 * drawing and the presses to `RoundButton`.
 */
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { FOCUS_IDS } from '../television/neighbours'
import type { ControlButtonProps } from './ControlButton'
import { RoundButton } from './RoundButton'

interface Props extends ControlButtonProps {
  readonly live?: boolean | undefined
  readonly playing?: boolean | undefined
}

const lookOf = ({ live, playing }: Props) => {
  // `playing` is tested first, so a live stream that isn't playing shows "Play" too. "Stop" needs
  // both flags.
  if (!playing) return { glyph: ICON_TYPES.PLAY, label: 'Play' }
  return live
    ? { glyph: ICON_TYPES.STOP, label: 'Stop' }
    : { glyph: ICON_TYPES.PAUSE, label: 'Pause' }
}

export const PlayPauseStop = (props: Props) => {
  const { live, playing, ...button } = props
  return (
    <RoundButton
      {...button}
      {...lookOf({ live, playing })}
      isFilled
      nativeID={FOCUS_IDS.PLAY_PAUSE}
      testID={props.isForTelevision ? 'ctv-controls-play-pause' : 'controls-play-pause'}
    />
  )
}
