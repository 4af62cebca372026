import { View } from 'react-native'
import { getDifficultyColor } from '@/components/player/difficultyColor'
import { Text } from '@/components/text/Text'
import { compareStyles as styles } from '../compareStyles'

// Each cell shows one player's value in a row. `dim` marks the worse of the two values.

type Figure = number | string | undefined

interface Cell {
  readonly dim?: boolean
}

interface ValueProps extends Cell {
  readonly value: Figure
  /** Shown below the value. */
  readonly caption?: string
}

/** Shows a figure unchanged, or "-" if it is unknown. */
export const ValueCell = ({ caption, dim, value }: ValueProps) => (
  <View style={styles.labeledStat}>
    <Text style={[styles.statValueSmall, dim && styles.dimStat]}>{value ?? '-'}</Text>
    {caption ? <Text style={styles.statLabelCaps}>{caption}</Text> : null}
  </View>
)

interface PointsProps extends Cell {
  readonly name: string
  readonly points: Figure
}

export const PointsCell = ({ dim, name, points }: PointsProps) => {
  const shown = Number(points) ? points : '-'
  return (
    <Text accessibilityLabel={`${name} ${shown}`} style={[styles.statValue, dim && styles.dimStat]}>
      {shown}
    </Text>
  )
}

interface RankProps extends Cell {
  readonly rank: Figure
  readonly name?: string
}

const writeRank = (rank: Figure) => (rank === undefined ? '-' : `#${rank}`)

export const RankCell = ({ dim, name, rank }: RankProps) => (
  <Text
    accessibilityLabel={`${name} number ${rank ?? '-'}`}
    style={[styles.statValueSmall, dim && styles.dimStat]}
  >
    {writeRank(rank)}
  </Text>
)

/** An opponent's rank, in a colour for the difficulty. */
export const OpponentRankCell = ({ rank }: RankProps) => (
  <Text style={[styles.statValueSmall, getDifficultyColor(rank)]}>{writeRank(rank)}</Text>
)
