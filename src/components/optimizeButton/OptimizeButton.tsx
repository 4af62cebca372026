import { StyleSheet, View } from 'react-native'
import { useTimedText } from '@/loading/useTimedText'
import type { DateLike } from '@/util/dates'
import { SECOND } from '@/util/durations'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { OptimizeFace, type OptimizeFaceProps, optimizeText } from './OptimizeFace'
import { timeSince } from './timeSince'

interface Props extends Omit<OptimizeFaceProps, 'points'> {
  /** Points that the best lineup would add. Without any, a text replaces the button. */
  readonly points?: number | string | null | undefined
  /** When the lineup was last optimized. */
  readonly timestamp?: DateLike
}

/** A button for setting the best lineup, or the time since that was last done. */
export const OptimizeButton = ({ points, timestamp, ...face }: Props) =>
  points ? (
    <OptimizeFace {...face} points={points} />
  ) : (
    <View aria-disabled style={styles.plate} testID="disabledOptimizeButton">
      <LastOptimized timestamp={timestamp} />
    </View>
  )

const LastOptimized = ({ timestamp }: Pick<Props, 'timestamp'>) => (
  <Text style={styles.text}>
    {useTimedText(10 * SECOND, (now) => `OPTIMIZED ${timeSince(timestamp, now).toUpperCase()}`)}
  </Text>
)

const styles = StyleSheet.create({
  plate: {
    backgroundColor: COLORS.ALABASTER,
    borderRadius: 8,
    height: 44,
    justifyContent: 'center',
  },
  text: { ...optimizeText, color: COLORS.SILVER },
})
