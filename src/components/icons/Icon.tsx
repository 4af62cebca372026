import { Pressable, StyleSheet, View } from 'react-native'
import { fingertip } from '@/platform/views/fingertip'
import { Icon as GlyphIcon, type IconProps } from '../base/Icon'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface HitSlop {
  readonly top: number
  readonly bottom: number
  readonly left: number
  readonly right: number
}

interface Props extends Omit<IconProps, 'onPress' | 'hitSlop'> {
  readonly onPress?: (() => void) | undefined
  /** Widens the tap area, and with it the room that a tappable icon takes. */
  readonly hitSlop?: HitSlop | undefined
  /** In a `ComposableButton`: stands at its far end. */
  readonly right?: boolean | undefined
}

const NO_SLOP: HitSlop = { top: 0, bottom: 0, left: 0, right: 0 }

export const hitSlopStyles = ({ top, bottom, left, right } = NO_SLOP) => ({
  paddingTop: top,
  paddingBottom: bottom,
  paddingLeft: left,
  paddingRight: right,
})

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

export const Icon = ({ onPress, hitSlop, right, size, ...glyph }: Props) => {
  if (!onPress) return <GlyphIcon size={size} {...glyph} />
  return (
    <Pressable
      accessibilityLabel={glyph.accessibilityLabel}
      accessibilityRole="button"
      {...fingertip(iconBackgroundStyles({ hitSlop, size: size ?? 0 }))}
      onPress={() => onPress()}
    >
      <View style={hitSlopStyles(hitSlop)}>
        <View style={iconBackgroundStyles({ hitSlop, size: size ?? 0 })} />
        <GlyphIcon size={size} {...glyph} />
      </View>
    </Pressable>
  )
}
