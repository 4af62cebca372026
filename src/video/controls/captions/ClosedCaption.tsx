/*
 * Draws a toggle that has no state of its own: the icon and the pressed state both follow
 * `closedCaptionVisible`, and the owner changes that in `onPress`.
 */
import { StyleSheet } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { FRAMEWORK_TYPES } from '../../framework/frameworkTypes'
import { CONTROLS_CLOSED_CAPTION } from '../../framework/testIds'
import type { CaptionTrack } from '../../videoItem'
import { ControlButton, type ControlButtonProps } from '../buttons/ControlButton'

interface Props extends ControlButtonProps {
  /**
   * Only the length matters here; the tracks aren't passed on to the button.
   */
  readonly captions?: readonly CaptionTrack[] | undefined
  readonly closedCaptionVisible?: boolean | undefined
}

/** Turns captions on and off; hidden if the video has none. */
export const ClosedCaption = ({ captions, closedCaptionVisible, ...button }: Props) =>
  captions?.length ? (
    <ControlButton
      style={styles.spacing}
      {...button}
      glyph={closedCaptionVisible ? ICON_TYPES.CLOSED_CAPTIONS_FILL : ICON_TYPES.CLOSED_CAPTIONS}
      isOn={closedCaptionVisible ?? false}
      label="Closed Captions"
      nativeID={FRAMEWORK_TYPES.CONTROLS.CLOSED_CAPTION}
      testID={button.isForTelevision ? `ctv-${CONTROLS_CLOSED_CAPTION}` : CONTROLS_CLOSED_CAPTION}
    />
  ) : null

/**
 * This stands before the caller's props in the button, so a `style` from the caller replaces it
 * completely, even one that is explicitly `undefined`.
 */
const styles = StyleSheet.create({ spacing: { margin: 8 } })
