import { View } from 'react-native'
import type { GradientProps } from './gradient'

/** A CSS gradient needs no measuring, unlike that of `expo-linear-gradient` in browsers. */
export const Gradient = ({ colors, style, to, ...strip }: GradientProps) => {
  const image: object = { backgroundImage: `linear-gradient(to ${to}, ${colors.join(', ')})` }
  return <View {...strip} style={[style, image]} />
}
