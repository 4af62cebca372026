import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { FONTS } from '../../theme/fonts'

/** How a button looks: the outer box, its face, a lip below the face and the label. */
export interface ButtonStyles {
  readonly defaultContainer?: ViewStyle
  readonly defaultButton?: ViewStyle
  readonly defaultUnderlay?: ViewStyle
  readonly defaultText?: TextStyle
  readonly pressedButton?: ViewStyle
  readonly pressedUnderlay?: ViewStyle
  readonly pressedText?: TextStyle
  readonly disabledContainer?: ViewStyle
  readonly disabledButton?: ViewStyle
  readonly disabledText?: TextStyle
  /** Each glyph of a button that shows several. */
  readonly icon?: TextStyle
}

/** What most labels share; each face adds its line height and its colour. */
export const boldLabel = {
  fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
  fontSize: 14,
  letterSpacing: 1,
  textAlign: 'center',
} as const

type Entries = Record<string, ViewStyle | TextStyle>

/** A family's set with some properties of some entries changed. */
export const vary = (family: ButtonStyles, changes: ButtonStyles): ButtonStyles => {
  const set: Entries = { ...family }
  for (const [entry, style] of Object.entries(changes)) set[entry] = { ...set[entry], ...style }
  return set
}

/** Registers a finished set, once for all buttons that use it. */
export const buttonStyles = (set: ButtonStyles): ButtonStyles =>
  StyleSheet.create<Entries>({ ...set })
