import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { FONTS } from '../../theme/fonts'

/** Styles of a button: the container, the face, the edge below it (underlay) and the label. */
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
  /** For each icon of a button that has several. */
  readonly icon?: TextStyle
}

/** The base of most labels, without line height and colour. */
export const boldLabel = {
  fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
  fontSize: 14,
  letterSpacing: 1,
  textAlign: 'center',
} as const

type Entries = Record<string, ViewStyle | TextStyle>

/** Returns a changed copy of a set of styles. */
export const vary = (family: ButtonStyles, changes: ButtonStyles): ButtonStyles => {
  const set: Entries = { ...family }
  for (const [entry, style] of Object.entries(changes)) set[entry] = { ...set[entry], ...style }
  return set
}

export const buttonStyles = (set: ButtonStyles): ButtonStyles =>
  StyleSheet.create<Entries>({ ...set })
