import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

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
