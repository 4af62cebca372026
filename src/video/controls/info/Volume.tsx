/*
 * Draws the player's mute button and, with `hasSlider`, the volume slider beside it. Nothing is
 * stored here: volume and muted state come in as props, and changes leave through the callbacks.
 * While muted, the slider shows 0 although `volume` keeps its level, so that level can return.
 */
import { StyleSheet, View } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { CONTROLS_MUTE } from '../../framework/testIds'
import { ControlButton, type ControlButtonProps } from '../buttons/ControlButton'
import { VOLUME_STEP, VolumeSlider } from './VolumeSlider'

/**
 * Stands in for omitted slider callbacks, since `VolumeSlider` requires them and they are called
 * unchecked.
 */
const nothing = () => undefined

interface Props extends ControlButtonProps {
  /** For computers; phones have volume keys. */
  readonly hasSlider?: boolean | undefined
  readonly muted?: boolean | undefined
  /** From 0 to 1. */
  readonly volume?: number | undefined
  readonly onSetVolume?: ((volume: number) => void) | undefined
  readonly onSlidingComplete?: (() => void) | undefined
  readonly onSlidingStart?: (() => void) | undefined
}

/**
 * For example, 0.33 is low, 0.5 medium and 0.67 high. Zero also reads as low: the crossed-out
 * state depends on `muted` alone.
 */
const glyphOf = (volume: number) => {
  if (volume <= 0.33) return ICON_TYPES.VOLUME_LOW
  return volume <= 0.66 ? ICON_TYPES.VOLUME_MEDIUM : ICON_TYPES.VOLUME_HIGH
}

/** Shows the volume, and mutes the video. With `hasSlider` it also changes the volume. */
export const Volume = (props: Props) => {
  const {
    hasSlider,
    muted,
    onSetVolume = nothing,
    onSlidingComplete = nothing,
    onSlidingStart = nothing,
    volume = 1,
    ...button
  } = props
  // A caller's `style` replaces the spacing, but can't replace the glyph, label or test ID, which
  // follow the spread.
  const mute = (
    <ControlButton
      style={styles.spacing}
      {...button}
      glyph={muted ? ICON_TYPES.VOLUME_MUTE : glyphOf(volume)}
      label={muted ? 'Unmute' : 'Mute'}
      testID={CONTROLS_MUTE}
    />
  )
  if (!hasSlider) return mute
  return (
    <View style={styles.row}>
      {mute}
      <VolumeSlider
        onSetVolume={onSetVolume}
        onSlidingComplete={onSlidingComplete}
        onSlidingStart={() => {
          onSlidingStart()
          // While muted the slider stays at 0, so starting a slide also presses the mute button to
          // unmute.
          if (muted) button.onPress?.()
        }}
        onStep={(direction) => onSetVolume(volume + direction * VOLUME_STEP)}
        value={muted ? 0 : volume}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  spacing: { marginBottom: 16, marginHorizontal: 8 },
})
