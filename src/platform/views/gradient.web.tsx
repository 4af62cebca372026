import { View } from 'react-native'
import type { GradientProps } from './gradient'

/** A browser finds the edge by itself: nothing is measured, and nothing drawn again for it. */
export const Gradient = ({ colors, style, to, ...strip }: GradientProps) => {
  const image: object = { backgroundImage: `linear-gradient(to ${to}, ${colors.join(', ')})` }
  return <View {...strip} style={[style, image]} />
}
