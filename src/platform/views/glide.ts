import { Animated } from 'react-native'
import { hasMotion } from '../system/motion'
import { hasNativeDriver } from './nativeDriver'

type Way<Config> = Omit<Config, 'toValue' | 'useNativeDriver'> & { readonly toValue: number }

/** A timed animation, which ends at once if the user has switched off animations. */
export const glide = (value: Animated.Value, way: Way<Animated.TimingAnimationConfig>) =>
  Animated.timing(value, {
    ...way,
    ...(!hasMotion() && { duration: 0 }),
    useNativeDriver: hasNativeDriver,
  })

/** Like `glide`, with a spring. */
export const swing = (value: Animated.Value, way: Way<Animated.SpringAnimationConfig>) =>
  hasMotion()
    ? Animated.spring(value, { ...way, useNativeDriver: hasNativeDriver })
    : glide(value, { toValue: way.toValue })
