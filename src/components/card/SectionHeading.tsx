/*
 * Text with the header role for screen readers, in capitals by default. The caller's style comes
 * after the base style and can override it.
 */
import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Text } from '../text/Text'

export interface SectionHeadingProps {
  /**
   * Affects only a single string child. `Week {3}` gives an array of children, which is drawn as
   * written.
   */
  readonly uppercase?: boolean | undefined
}

interface Props extends SectionHeadingProps {
  readonly style: StyleProp<TextStyle>
  readonly testID: string
}

/** The base of `SectionHeaderTitle` and `SectionHeaderSubhead`. */
export const SectionHeading = ({
  children,
  style,
  testID,
  uppercase = true,
}: PropsWithChildren<Props>) => (
  <Text accessibilityRole="header" style={[styles.text, style]} testID={testID}>
    {uppercase && typeof children === 'string' ? children.toUpperCase() : children}
  </Text>
)

const styles = StyleSheet.create({ text: { lineHeight: 24, paddingBottom: 8 } })
