import type { ViewStyle } from 'react-native'

/** In points. */
const WIDTH = 44

const lacking = (size: ViewStyle['height']) =>
  typeof size === 'number' ? Math.max(0, (WIDTH - size) / 2) : 0

/** For a small button that stands free: a fingertip presses it from around it as well. */
export const fingertip = ({ height, minWidth, width = minWidth }: ViewStyle = {}): object => {
  const [across, along] = [lacking(height), lacking(width)]
  return { hitSlop: { bottom: across, left: along, right: along, top: across } }
}
