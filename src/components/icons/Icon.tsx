/*
 * Looks up an icon's name in the glyph map and draws the character as text in the icon font.
 * Without `onPress` the result is just that text; with it, the text sits in a `Pressable` above a
 * background, and both the padding and the background are computed from the same `hitSlop` so that
 * they cover the same area.
 */
import { memo } from 'react'
import { Pressable, StyleSheet, Text, type TextProps, View } from 'react-native'
import { fingertip } from '@/platform/views/fingertip'
import { COLORS } from '../theme/colors'
import { ICON_FONT } from '../theme/fontFaces'
import { rgba } from '../theme/rgba'
import glyphMap from './glyphMap.json'

interface GlyphProps extends Omit<TextProps, 'onPress' | 'hitSlop'> {
  /** A value of `ICON_TYPES`. Some are put together at run time, such as "ic_forward_10". */
  readonly name: string
  readonly size?: number | undefined
  readonly color?: string | undefined
}

const DEFAULT_SIZE = 12

/**
 * A map finds only the glyphs' own names, whereas a plain object would also answer to inherited
 * ones such as "constructor".
 */
const codePoints = new Map<string, number>(Object.entries(glyphMap))

/**
 * An unknown name gives an empty text instead of an error.
 */
const characterOf = (name: string) => {
  const codePoint = codePoints.get(name)
  return codePoint === undefined ? '' : String.fromCodePoint(codePoint)
}

/** A character of the icon font. Screen readers skip it if it has no label. */
const Glyph = ({ name, size = DEFAULT_SIZE, color, style, ...rest }: GlyphProps) => {
  // A font size in `style` beats `size`, and the line height follows it unless `style` sets one:
  // `size` 12 with a `fontSize` of 32 gives 32 for both. They are applied last for that reason.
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

interface HitSlop {
  readonly top: number
  readonly bottom: number
  readonly left: number
  readonly right: number
}

interface Props extends GlyphProps {
  readonly onPress?: (() => void) | undefined
  /** Enlarges the tap area, and also the space that a tappable icon takes. */
  readonly hitSlop?: HitSlop | undefined
  /** In a `ComposableButton`: puts the icon at the right end. */
  readonly right?: boolean | undefined
}

const NO_SLOP: HitSlop = { top: 0, bottom: 0, left: 0, right: 0 }

/**
 * Padding, unlike React Native's own `hitSlop`, takes part in the layout and so moves the
 * neighbours.
 */
export const hitSlopStyles = ({ top, bottom, left, right } = NO_SLOP) => ({
  paddingTop: top,
  paddingBottom: bottom,
  paddingLeft: left,
  paddingRight: right,
})

/**
 * Covers the icon and its padding: size 24 with 8 on each side gives a square of 40.
 */
export const iconBackgroundStyles = ({
  hitSlop: { top, bottom, left, right } = NO_SLOP,
  size,
}: {
  hitSlop?: HitSlop | undefined
  size: number
}) => ({
  ...StyleSheet.absoluteFill,
  backgroundColor: rgba(COLORS.WHITE, 0.08),
  borderRadius: 8,
  height: size + top + bottom,
  width: size + left + right,
})

/**
 * `memo` compares props by identity, so a `hitSlop` or `onPress` created anew on each render has
 * the icon drawn again. `right` is taken out here to keep it from reaching the `Text`.
 */
export const Icon = memo(({ onPress, hitSlop, right, size, ...glyph }: Props) => {
  // Without `onPress`, `hitSlop` has no effect and the icon takes no extra space.
  if (!onPress) return <Glyph size={size} {...glyph} />
  return (
    <Pressable
      accessibilityLabel={glyph.accessibilityLabel}
      accessibilityRole="button"
      {...fingertip(iconBackgroundStyles({ hitSlop, size: size ?? 0 }))}
      onPress={() => onPress()}
    >
      <View style={hitSlopStyles(hitSlop)}>
        <View style={iconBackgroundStyles({ hitSlop, size: size ?? 0 })} />
        <Glyph size={size} {...glyph} />
      </View>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  glyph: {
    fontFamily: ICON_FONT,
    fontStyle: 'normal',
    fontWeight: 'normal',
    includeFontPadding: false,
  },
})
