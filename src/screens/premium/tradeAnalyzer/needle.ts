import type { Animated } from 'react-native'

/** From the middle of the gauge's ring to that of the needle. */
const RADIUS = 135
export const UPRIGHT = Math.PI / 2

/** Where the needle comes to rest: all to the right at 1, all to the left at -1. */
export const angleOf = (fairness: number) => (1 - 0.92 * fairness) * UPRIGHT

// A swinging needle passes both ends of the gauge. Interpolations are straight between two points,
// and these lie so close that the needle seems to follow the ring.
const STEPS = 32
const ANGLES = Array.from({ length: STEPS + 1 }, (_, step) => ((4 * step) / STEPS - 1) * UPRIGHT)

const along = (placeAt: (angle: number) => number) => ({
  inputRange: ANGLES,
  outputRange: ANGLES.map(placeAt),
})

const ACROSS = along((angle) => RADIUS * Math.cos(angle))
const DOWN = along((angle) => RADIUS * (1 - Math.sin(angle)))
const TURN = { inputRange: [0, Math.PI], outputRange: ['90deg', '-90deg'] }

/** Moves the needle from the top of the gauge to where the angle wants it. */
export const needleAt = (angle: Animated.Value) => ({
  transform: [
    { translateX: angle.interpolate(ACROSS) },
    { translateY: angle.interpolate(DOWN) },
    { rotate: angle.interpolate(TURN) },
  ],
})
