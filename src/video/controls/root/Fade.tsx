import { type PropsWithChildren, useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { glide } from '@/platform/views/glide'

const DURATION = 200

interface Props {
  readonly isVisible: boolean
}

/** Fades the controls in, but hides them at once, because the user wants to see the picture. */
export const Fade = ({ children, isVisible }: PropsWithChildren<Props>) => {
  const [opacity] = useState(() => new Animated.Value(isVisible ? 1 : 0))
  useEffect(() => {
    if (!isVisible) return opacity.setValue(0)
    const coming = glide(opacity, { duration: DURATION, toValue: 1 })
    coming.start()
    return () => coming.stop()
  }, [isVisible, opacity])
  if (!isVisible) return null
  return (
    <Animated.View pointerEvents="box-none" style={[styles.layer, { opacity }]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ layer: StyleSheet.absoluteFill })
