import { Dimensions } from 'react-native'

const TABLET_SIDE = 600

/** Uses the screen's size, since the window can be smaller: a tablet can show two apps at once. */
export const isTablet = (): boolean => {
  const { height, width } = Dimensions.get('screen')
  return Math.min(height, width) >= TABLET_SIDE
}

export const windowSize = (): { width: number; height: number } => {
  const { height, width } = Dimensions.get('window')
  return { height, width }
}
