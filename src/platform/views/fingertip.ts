import type { ViewStyle } from 'react-native'

/** Smallest size that is easy to press, in points. */
const WIDTH = 44

const lacking = (size: ViewStyle['height']) =>
  typeof size === 'number' ? Math.max(0, (WIDTH - size) / 2) : 0

/** Enlarges the area in which a small button can be pressed. */
export const fingertip = ({ height, minWidth, width = minWidth }: ViewStyle = {}): object => {
  const [across, along] = [lacking(height), lacking(width)]
  return { hitSlop: { bottom: across, left: along, right: along, top: across } }
}
