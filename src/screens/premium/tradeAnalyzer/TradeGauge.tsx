/*
 * Draws a coloured half ring and swings a needle over it to the angle that belongs to the value.
 * One animated angle drives both the position and the rotation of the needle, so the two can't
 * drift apart.
 */
import { useEffect, useMemo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import { COLORS } from '@/components/theme/colors'
import { swing } from '@/platform/views/glide'
import { angleOf, needleAt, UPRIGHT } from './needle'

interface Props {
  /** From -1 to 1: below 0 the user gains more, above 0 the other team does. */
  readonly value: number
}

/** Half a ring with round ends. */
const RING = [
  'M6.26 141.36',
  'A144 144 0 0 1 293.74 141.36',
  'A8.66 8.66 0 0 1 276.43 141.36',
  'A126.72 126.72 0 0 0 23.57 141.36',
  'A8.66 8.66 0 0 1 6.26 141.36',
  'Z',
].join(' ')

/**
 * The gradient runs from right to left, since its `x1` is greater than its `x2`, so offset 0 is
 * the right end of the ring. The offsets must stay in ascending order.
 */
const COLORS_OF_RING = [
  [0, COLORS.TRINIDAD],
  [0.09958, '#FFD502'],
  [0.352169, COLORS.SPRING_GREEN],
  [0.599268, COLORS.SPRING_GREEN],
  [0.925088, '#FFD502'],
  [1, COLORS.TRINIDAD],
] as const

/** A gauge whose needle shows which side gains more. The middle is green, both ends are red. */
export const TradeGauge = ({ value }: Props) => {
  // Made once and kept across renders, so a new value swings the needle on from where it is. The
  // first swing starts upright, the place of a neutral trade.
  const [angle] = useState(() => new Animated.Value(UPRIGHT))
  const needle = useMemo(() => needleAt(angle), [angle])
  useEffect(() => {
    const swinging = swing(angle, { delay: 300, friction: 2, toValue: angleOf(value) })
    swinging.start()
    // Stops the old swing before one to a new value starts, and also when the gauge unmounts.
    return () => swinging.stop()
  }, [angle, value])

  return (
    <View aria-hidden style={styles.gauge}>
      <Svg height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={WIDTH}>
        <Defs>
          <LinearGradient
            gradientUnits="userSpaceOnUse"
            id="fairness"
            x1="286.702"
            x2="13.5317"
            y1="293.198"
            y2="293.198"
          >
            {COLORS_OF_RING.map(([offset, color]) => (
              <Stop key={offset} offset={offset} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Path
          d={RING}
          fill="none"
          stroke={COLORS.BLACK}
          strokeLinejoin="round"
          strokeOpacity={0.08}
          strokeWidth={12}
        />
        <Path d={RING} fill="url(#fairness)" />
      </Svg>
      <Animated.View style={[styles.needle, needle]} />
    </View>
  )
}

const WIDTH = 300
const HEIGHT = 156
/**
 * The width of the needle. Its left edge is at (300 - 3) / 2 = 148.5, which puts its middle at
 * 150, the centre of the ring, before any movement is added.
 */
const NEEDLE = 3

const styles = StyleSheet.create({
  gauge: { alignSelf: 'center', paddingTop: 15, width: WIDTH },
  needle: {
    backgroundColor: COLORS.BLACK,
    height: 58,
    left: (WIDTH - NEEDLE) / 2,
    position: 'absolute',
    top: 0,
    width: NEEDLE,
  },
})
