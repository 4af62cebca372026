import { Dimensions } from 'react-native'

const TABLET_SIDE = 600

/** The screen decides, not the window: half a tablet is still a tablet. */
export const isTablet = (): boolean => {
  const { height, width } = Dimensions.get('screen')
  return Math.min(height, width) >= TABLET_SIDE
}

export const windowSize = (): { width: number; height: number } => {
  const { height, width } = Dimensions.get('window')
  return { height, width }
}
