import { StyleSheet } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { CONTROLS_MUTE } from '../../framework/testIds'
import { ControlButton, type ControlButtonProps } from '../buttons/ControlButton'

interface Props extends ControlButtonProps {
  readonly muted?: boolean | undefined
  /** From 0 to 1. */
  readonly volume?: number | undefined
}

const glyphOf = (volume: number) => {
  if (volume <= 0.33) return ICON_TYPES.VOLUME_LOW
  return volume <= 0.66 ? ICON_TYPES.VOLUME_MEDIUM : ICON_TYPES.VOLUME_HIGH
}

/** Shows how loud the video is, and mutes it. Louder and softer is for the device's own keys. */
export const Volume = ({ muted, volume = 1, ...button }: Props) => (
  <ControlButton
    style={styles.spacing}
    {...button}
    glyph={muted ? ICON_TYPES.VOLUME_MUTE : glyphOf(volume)}
    label={muted ? 'Unmute' : 'Mute'}
    testID={CONTROLS_MUTE}
  />
)

const styles = StyleSheet.create({ spacing: { marginBottom: 16, marginHorizontal: 8 } })
