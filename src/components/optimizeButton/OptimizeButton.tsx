import { StyleSheet, View } from 'react-native'
import { useNow } from '@/navigation/useNow'
import type { DateLike } from '@/util/dates'
import { SECOND } from '@/util/durations'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { OptimizeFace, type OptimizeFaceProps, optimizeText } from './OptimizeFace'
import { timeSince } from './timeSince'

interface Props extends Omit<OptimizeFaceProps, 'points'> {
  /** What the best lineup would add, as it is shown; without any there is nothing to press. */
  readonly points?: number | string | null | undefined
  /** When the lineup was last optimised. */
  readonly timestamp?: DateLike
}

/** Offers the best lineup, or tells when it was last taken. */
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
    {`OPTIMIZED ${timeSince(timestamp, useNow(10 * SECOND)).toUpperCase()}`}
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
