import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { glide } from '@/platform/views/glide'

const GROWING = 400

export interface Point {
  readonly x: number
  readonly y: number
}

export interface Size {
  readonly height: number
  readonly width: number
}

/** The scale at which a disc around a point covers the whole area. */
export const calculateScale = ({
  height,
  radius,
  width,
  x,
  y,
}: Point & Size & { readonly radius: number }) =>
  Math.hypot(Math.max(x, width - x), Math.max(y, height - y)) / radius

interface Props {
  /** The tapped half of the picture. */
  readonly area: Size
  /** The tapped point. */
  readonly from: Point
  /** Negative to go back. */
  readonly seconds: number
  readonly unitSize: number
}

/** Spreads from the tapped point over its half of the picture, and shows how far the taps seek. */
export const SeekBubble = ({ area, from, seconds, unitSize }: Props) => {
  const [growth] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const growing = glide(growth, { duration: GROWING, toValue: 1 })
    growing.start()
    return () => growing.stop()
  }, [growth])

  const isForward = seconds > 0
  const [scale] = useState(() => calculateScale({ ...area, ...from, radius: unitSize / 2 }))
  // The bubble's inner edge is an arc of a circle twice as wide as the half.
  const diameter = 2 * area.width
  const left = isForward ? unitSize : area.width - unitSize - diameter
  const top = (area.height - diameter) / 2
  const disc = {
    borderRadius: unitSize / 2,
    height: unitSize,
    left: from.x - left - unitSize / 2,
    top: from.y - top - unitSize / 2,
    width: unitSize,
  }
  return (
    <View pointerEvents="none" style={styles.area}>
      <View
        style={[
          styles.bounds,
          { borderRadius: area.width, height: diameter, left, top, width: diameter },
        ]}
      >
        <Animated.View
          style={[
            styles.disc,
            disc,
            {
              opacity: growth,
              transform: [
                { scale: growth.interpolate({ inputRange: [0, 1], outputRange: [0, scale] }) },
              ],
            },
          ]}
        />
      </View>
      <Animated.View style={{ opacity: growth, paddingHorizontal: unitSize }}>
        <Text
          style={[
            styles.seconds,
            {
              fontSize: unitSize,
              lineHeight: 1.25 * unitSize,
              textAlign: isForward ? 'right' : 'left',
            },
          ]}
        >
          {isForward ? `+${seconds}` : seconds}
        </Text>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  // `overflow`: the circle is taller than the picture.
  area: { ...StyleSheet.absoluteFill, justifyContent: 'center', overflow: 'hidden' },
  bounds: { overflow: 'hidden', position: 'absolute' },
  disc: { backgroundColor: THEME_COLORS.BLACK_SCRIM, position: 'absolute' },
  seconds: { color: THEME_COLORS.WHITE, fontFamily: THEME_FONTS.QUENTASANS_MEDIUM },
})
