import { View } from 'react-native'
import type { GradientProps } from './gradient'

/** CSS needs no measuring, unlike the library. */
export const Gradient = ({ colors, style, to, ...strip }: GradientProps) => {
  const image: object = { backgroundImage: `linear-gradient(to ${to}, ${colors.join(', ')})` }
  return <View {...strip} style={[style, image]} />
}
