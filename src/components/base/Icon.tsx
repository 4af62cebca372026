import { StyleSheet, Text, type TextProps } from 'react-native'
import glyphMap from '../icons/glyphMap.json'
import { ICON_FONT } from '../theme/fontFaces'

export interface IconProps extends TextProps {
  /** A value of `ICON_TYPES`, or a name put together at run time ("ic_forward_10"). */
  readonly name: string
  readonly size?: number | undefined
  readonly color?: string | undefined
}

const DEFAULT_SIZE = 12

const codePoints = new Map<string, number>(Object.entries(glyphMap))

const characterOf = (name: string) => {
  const codePoint = codePoints.get(name)
  return codePoint === undefined ? '' : String.fromCodePoint(codePoint)
}

/** One character of the icon font. It is silent for screen readers unless it has a label. */
export const Icon = ({ name, size = DEFAULT_SIZE, color, style, ...rest }: IconProps) => {
  const { fontSize = size, lineHeight = fontSize } = StyleSheet.flatten(style) ?? {}
  return (
    <Text
      {...(rest.accessibilityLabel ? { accessibilityRole: 'image' } : { 'aria-hidden': true })}
      allowFontScaling={false}
      selectable={false}
      {...rest}
      style={[styles.glyph, { color }, style, { fontSize, lineHeight }]}
    >
      {characterOf(name)}
    </Text>
  )
}

const styles = StyleSheet.create({
  glyph: {
    fontFamily: ICON_FONT,
    fontStyle: 'normal',
    fontWeight: 'normal',
    includeFontPadding: false,
  },
})
