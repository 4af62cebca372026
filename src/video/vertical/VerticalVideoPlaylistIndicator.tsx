import { StyleSheet, View } from 'react-native'
import { range } from '@/util/values'
import { PlainBar, ProgressBar } from './ProgressBar'

interface Props {
  /** The bars move smoothly, although the time of a video changes in steps. */
  readonly animated?: boolean | undefined
  readonly count: number
  readonly currentTime: number
  readonly duration: number
  readonly index: number
}

/** One bar per story: earlier ones are full, the current one shows its progress. */
export const VerticalVideoPlaylistIndicator = (props: Props) => {
  const { animated, count, currentTime, duration, index } = props
  const played = index + (duration ? currentTime / duration : 0)
  const Bar = animated ? ProgressBar : PlainBar
  return (
    <View
      pointerEvents="none"
      style={[styles.row, !animated && styles.apart]}
      testID={animated ? 'animated-playlist-indicator' : 'playlist-indicator-container'}
    >
      {range(0, count - 1).map((place) => (
        <Bar key={place} progress={played - place} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  apart: { gap: 8 },
  row: { flexDirection: 'row', paddingTop: 16 },
})
