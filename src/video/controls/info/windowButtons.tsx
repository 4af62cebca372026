/*
 * Provides the icon buttons that act on the player's window or open its menu, each a thin layer
 * over `ControlButton`. Callers pass the handlers and may replace the default `style`, while glyph
 * and label are fixed here because they follow the spread.
 */
import { StyleSheet } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { CONTROLS_FULLSCREEN, CONTROLS_OPTIONS_MENU_TOGGLE } from '../../framework/testIds'
import { ControlButton, type ControlButtonProps, REACH } from '../buttons/ControlButton'

interface FullscreenProps extends ControlButtonProps {
  readonly fullscreen?: boolean | undefined
}

/**
 * `fullscreen` is taken out of the props because it only chooses the glyph. The label stays the
 * same in both states.
 */
export const Fullscreen = ({ fullscreen, ...button }: FullscreenProps) => (
  <ControlButton
    style={styles.fullscreen}
    {...button}
    glyph={fullscreen ? ICON_TYPES.FULLSCREEN_EXIT : ICON_TYPES.FULLSCREEN_ENTER}
    label="Fullscreen"
    testID={CONTROLS_FULLSCREEN}
  />
)

export const OptionsMenuControl = (props: ControlButtonProps) => (
  <ControlButton
    style={styles.options}
    {...props}
    glyph={ICON_TYPES.SETTINGS}
    label="Toggle options menu"
    testID={CONTROLS_OPTIONS_MENU_TOGGLE}
  />
)

/**
 * Sets no test ID of its own, so one from the caller gets through, unlike for the buttons that
 * name theirs after the spread.
 */
export const Close = (props: ControlButtonProps) => (
  <ControlButton style={styles.close} {...props} glyph={ICON_TYPES.CLOSE} label="Close" />
)

/** Docks the player at the lower edge of the screen. */
export const Dock = (props: ControlButtonProps) => (
  <ControlButton {...props} glyph={ICON_TYPES.CHEVRON_DOWN} label="Dock" testID="DOCK_BUTTON" />
)

/** Opens picture-in-picture, where the video keeps playing over other apps. */
export const PipControl = (props: ControlButtonProps) => (
  <ControlButton style={styles.pip} {...props} glyph={ICON_TYPES.PIP} label="Pip" />
)

/**
 * A `style` from the caller replaces these margins as a whole; the two are not merged.
 */
const styles = StyleSheet.create({
  close: { marginLeft: 2 * REACH },
  fullscreen: { marginBottom: 16, marginLeft: 8 },
  options: { marginBottom: 16 },
  pip: { marginLeft: 2 * REACH },
})
