import { Dimensions } from 'react-native'

/** The size of the whole screen, in pixels. */
export const devicePixels = (): { height: number; width: number } => {
  const { height, scale, width } = Dimensions.get('screen')
  return { height: Math.round(height * scale), width: Math.round(width * scale) }
}
