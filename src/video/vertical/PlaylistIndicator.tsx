import { StyleSheet, View } from 'react-native'
import { range } from '@/util/values'
import { ProgressBar } from './ProgressBar'

interface Props {
  readonly count: number
  readonly currentTime: number
  readonly duration: number
  readonly index: number
}

/** A bar for each story: the earlier ones full, the present one as far as it has come. */
export const PlaylistIndicator = ({ count, currentTime, duration, index }: Props) => {
  const played = index + (duration ? currentTime / duration : 0)
  return (
    <View pointerEvents="none" style={styles.row} testID="animated-playlist-indicator">
      {range(0, count - 1).map((place) => (
        <ProgressBar key={place} progress={played - place} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', paddingTop: 16 } })
