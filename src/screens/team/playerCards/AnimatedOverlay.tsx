/*
 * Puts a coloured layer over a card and fades it in and out once. An undefined colour from colorOf
 * means that nothing has changed; the first defined one renders the layer and starts flash from an
 * effect. A change after that still renders the layer, but at opacity 0.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { glide } from '@/platform/views/glide'

interface Props {
  readonly optimized?: boolean | undefined
  readonly swapped?: boolean | undefined
}

const FADE_TIME = 200
const SHOWN_TIME = 5000
const STRENGTH = 0.48

const flash = (opacity: Animated.Value) => {
  const fadeTo = (toValue: number, delay: number) =>
    glide(opacity, { delay, duration: FADE_TIME, toValue })
  // The second delay counts from the end of the first fade: the layer is full at 300 ms, starts to
  // fade at 5300 and is gone at 5500.
  Animated.sequence([fadeTo(STRENGTH, 100), fadeTo(0, SHOWN_TIME)]).start()
}

const colorOf = ({ optimized, swapped }: Props) => {
  // A swap wins if both are set.
  if (swapped) return COLORS.CERULEAN
  return optimized ? COLORS.JADE : undefined
}

/** Highlights a card for five seconds after its place in the lineup has changed, but only once. */
export const AnimatedOverlay = (change: Props) => {
  const [opacity] = useState(() => new Animated.Value(0))
  const hasFlashed = useRef(false)
  const backgroundColor = colorOf(change)
  const isChanged = backgroundColor !== undefined
  useEffect(() => {
    if (!isChanged || hasFlashed.current) return
    hasFlashed.current = true
    flash(opacity)
  }, [isChanged, opacity])
  if (!isChanged) return null
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.overlay, { backgroundColor, opacity }]}
      testID="animatedOverlay"
    />
  )
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, borderRadius: 8 },
})
