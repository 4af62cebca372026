import { Animated } from 'react-native'
import { hasMotion } from '../system/motion'
import { hasNativeDriver } from './nativeDriver'

type Way<Config> = Omit<Config, 'toValue' | 'useNativeDriver'> & { readonly toValue: number }

/** Leads a value to another one, where it is at once if nothing is to move. */
export const glide = (value: Animated.Value, way: Way<Animated.TimingAnimationConfig>) =>
  Animated.timing(value, {
    ...way,
    ...(!hasMotion() && { duration: 0 }),
    useNativeDriver: hasNativeDriver,
  })

/** As `glide`, but as a spring would pull it. */
export const swing = (value: Animated.Value, way: Way<Animated.SpringAnimationConfig>) =>
  hasMotion()
    ? Animated.spring(value, { ...way, useNativeDriver: hasNativeDriver })
    : glide(value, { toValue: way.toValue })
