import { Animated, StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'

interface Props {
  /** From 0 to 1. At 1 the card has the page's full width and square corners. */
  readonly animation?: AnimatedNumber | undefined
  readonly borderRadius?: number | undefined
  readonly color?: string | undefined
  /** How far the card widens on each side. */
  readonly expandRadius: number
  readonly opacity?: number | undefined
  /** Draws the card's shadow, which is a little lower, instead of its face. */
  readonly shadow?: boolean | undefined
}

const moved = (animation: AnimatedNumber, by: number) =>
  animation.interpolate({ inputRange: [0, 1], outputRange: [0, by] })

/**
 * A card's background that widens while the page scrolls. Native animations can't change a width,
 * so two overlapping halves move apart.
 */
export const ExpandingCardBackground = ({
  animation,
  borderRadius = 8,
  expandRadius,
  opacity,
  shadow = false,
  color = shadow ? COLORS.GRAY_NICKEL : COLORS.WHITE,
}: Props) => {
  const half = (inset: object, by: number) => [
    styles.half,
    inset,
    {
      backgroundColor: color,
      borderRadius: animation
        ? animation.interpolate({ inputRange: [0, 1], outputRange: [borderRadius, 0] })
        : borderRadius,
      ...(animation && { transform: [{ translateX: moved(animation, by) }] }),
    },
  ]
  return (
    <View pointerEvents="none" style={[styles.layer, shadow && styles.shadow, { opacity }]}>
      <Animated.View style={half({ left: 0, right: expandRadius }, -expandRadius)} />
      <Animated.View style={half({ left: expandRadius, right: 0 }, expandRadius)} />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  shadow: { bottom: -2, top: 2 },
  half: { bottom: 0, position: 'absolute', top: 0 },
})
