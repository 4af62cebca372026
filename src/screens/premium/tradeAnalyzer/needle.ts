import type { Animated } from 'react-native'

/** From the centre of the gauge to the middle of the needle, in pixels. */
const RADIUS = 135
export const UPRIGHT = Math.PI / 2

/** The final angle of the needle in radians: far right for 1, far left for -1. */
export const angleOf = (fairness: number) => (1 - 0.92 * fairness) * UPRIGHT

// The needle moves in straight lines between these angles, which are close enough to look like a
// curve. They go past both ends of the gauge, since the needle swings.
const STEPS = 32
const ANGLES = Array.from({ length: STEPS + 1 }, (_, step) => ((4 * step) / STEPS - 1) * UPRIGHT)

const along = (placeAt: (angle: number) => number) => ({
  inputRange: ANGLES,
  outputRange: ANGLES.map(placeAt),
})

const ACROSS = along((angle) => RADIUS * Math.cos(angle))
const DOWN = along((angle) => RADIUS * (1 - Math.sin(angle)))
const TURN = { inputRange: [0, Math.PI], outputRange: ['90deg', '-90deg'] }

/** Moves and turns the needle, which is drawn at the top of the gauge, to an angle. */
export const needleAt = (angle: Animated.Value) => ({
  transform: [
    { translateX: angle.interpolate(ACROSS) },
    { translateY: angle.interpolate(DOWN) },
    { rotate: angle.interpolate(TURN) },
  ],
})
