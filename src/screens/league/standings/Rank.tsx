import { StyleSheet, View } from 'react-native'
import { Arrow } from '@/components/arrow/Arrow'
import { HexagonWithShadow } from '@/components/hexagon/HexagonWithShadow'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { rgba } from '@/components/theme/rgba'

interface Props {
  /** One of `first`, `out` and `playoffs` must be true, or no rank is shown. */
  readonly first?: boolean | undefined
  readonly out?: boolean | undefined
  readonly playoffs?: boolean | undefined
  /** Uses the smaller badge that fits beside a trophy. */
  readonly final?: boolean | undefined
  readonly children: number
}

const { CERULEAN, CORN, DEEP_CERULEAN, EMPEROR, GOLD, MINE_SHAFT } = COLORS

/** The first row that applies is used. */
const BADGES = [
  { means: 'first', color: GOLD, shadowColor: CORN, size: 40, finalSize: 30 },
  { means: 'out', color: EMPEROR, shadowColor: MINE_SHAFT, size: 32, finalSize: 24 },
  { means: 'playoffs', color: CERULEAN, shadowColor: DEEP_CERULEAN, size: 32, finalSize: 24 },
] as const

/** A team's rank. The badge's colour marks the champion and the teams outside the playoffs. */
export const Rank = ({ children, final, ...rank }: Props) => {
  const badge = BADGES.find(({ means }) => rank[means])
  if (!badge) return null
  const size = final ? badge.finalSize : badge.size
  return (
    <View style={{ height: size, width: size }}>
      <HexagonWithShadow color={badge.color} shadowColor={badge.shadowColor} size={size}>
        <Text
          accessibilityLabel={`Rank ${children}`}
          style={[styles.number, badge.means === 'first' && styles.first]}
        >
          {children}
        </Text>
      </HexagonWithShadow>
    </View>
  )
}

interface DeltaProps {
  /** Number of ranks gained since last week, negative if the team fell. */
  readonly children: number
}

export const Delta = ({ children: change }: DeltaProps) => {
  if (!change) return null
  const color = change > 0 ? READABLE.JADE : READABLE.TRINIDAD
  return (
    <View style={styles.delta}>
      <Arrow color={color} size={16} up={change > 0} />
      <Text style={[styles.change, { color }]}>{Math.abs(change)}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  number: {
    color: COLORS.WHITE,
    fontFamily: FONTS.EXO2_BOLD_ITALIC,
    fontSize: 12,
    lineHeight: 20,
    textAlign: 'center',
    textShadowColor: rgba(COLORS.BLACK, 0.16),
    textShadowOffset: { height: 1, width: 0 },
    textShadowRadius: 1,
  },
  first: { fontSize: 18, lineHeight: 24 },
  delta: { alignItems: 'center', flexDirection: 'row' },
  change: LETTERING.label,
})
