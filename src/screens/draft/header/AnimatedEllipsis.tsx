/*
 * Animates three dots as an endless sign of waiting. Each dot has its own opacity value, and one
 * looped sequence drives all three until the component unmounts or the opacity limits change.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { hasMotion } from '@/platform/system/motion'
import { glide } from '@/platform/views/glide'

interface Props {
  readonly color: string
  readonly maxOpacity?: number
  readonly minOpacity?: number
  /** The size of a dot, and of the space before it. */
  readonly size?: number
}

const FADE_TIME = 200
const FIRST_OPACITY = 0.16

/** Three dots that light up and fade one after the other. */
export const AnimatedEllipsis = ({ color, maxOpacity = 1, minOpacity = 0, size = 8 }: Props) => {
  // The initializer runs once, so the dots keep their values when the component renders again.
  const [dots] = useState(() => [1, 2, 3].map(() => new Animated.Value(FIRST_OPACITY)))

  useEffect(() => {
    // Without motion, the dots stay lit at `maxOpacity`, and there is no loop to stop.
    if (!hasMotion()) {
      for (const dot of dots) dot.setValue(maxOpacity)
      return
    }
    const fade = (toValue: number) =>
      dots.map((dot) => glide(dot, { duration: FADE_TIME, isInteraction: false, toValue }))
    // A round has six steps of 200 ms, 1.2 seconds in all: the dots light up in order, then fade
    // in order. A reset would make them jump from `minOpacity` back to 0.16 before each round.
    const pulse = Animated.loop(Animated.sequence([...fade(maxOpacity), ...fade(minOpacity)]), {
      resetBeforeIteration: false,
    })
    pulse.start()
    return () => pulse.stop()
  }, [dots, maxOpacity, minOpacity])

  const circle = {
    backgroundColor: color,
    borderRadius: size,
    height: size,
    marginLeft: size,
    width: size,
  }
  return (
    <View style={styles.dots}>
      {dots.map((opacity, index) => (
        <Animated.View key={String(index)} style={[circle, { opacity }]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ dots: { flexDirection: 'row' } })
