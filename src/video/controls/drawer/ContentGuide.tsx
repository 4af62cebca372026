/*
 * Draws the guide's button as a `ControlButton` with fixed contents. A `style` in the caller's
 * props replaces the default margins instead of adding to them, while glyph, label and ids come
 * after the spread, so callers can't change them.
 */
import { StyleSheet } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { CONTROLS_CONTENT_GUIDE } from '../../framework/testIds'
import { ControlButton, type ControlButtonProps } from '../buttons/ControlButton'
import { FOCUS_IDS } from '../television/neighbours'

/** Opens the list of current programs, which the screen around the player draws. */
export const ContentGuide = (props: ControlButtonProps) => (
  <ControlButton
    style={styles.wrapper}
    {...props}
    glyph={ICON_TYPES.LIST_VIEW}
    label="Content Guide"
    nativeID={FOCUS_IDS.CONTENT_GUIDE}
    testID={props.isForTelevision ? `ctv-${CONTROLS_CONTENT_GUIDE}` : CONTROLS_CONTENT_GUIDE}
  />
)

const styles = StyleSheet.create({ wrapper: { marginBottom: 16, marginHorizontal: 8 } })
