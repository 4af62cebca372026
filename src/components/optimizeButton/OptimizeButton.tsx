import { StyleSheet, View } from 'react-native'
import type { DateLike } from '@/util/dates'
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
      <Text style={styles.text}>
        {`OPTIMIZED ${timeSince(timestamp, Date.now()).toUpperCase()}`}
      </Text>
    </View>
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
