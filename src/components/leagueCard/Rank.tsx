/*
 * Draws a place as a number on a hexagon, or nothing without a place. One of three constants sets
 * the hexagon's look, and the text style depends on which one was picked.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { HexagonWithShadow } from '../hexagon/HexagonWithShadow'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { rankStyles } from './rankStyles'

interface Props {
  readonly rank?: number | undefined
  /** Whether the season is over. */
  readonly final?: boolean | undefined
}

const IN_THE_RUNNING = { color: COLORS.CERULEAN, shadowColor: COLORS.DEEP_CERULEAN, size: 24 }
/**
 * The text style compares against this object by identity, so a copy with the same values would
 * lose the larger digits.
 */
const CHAMPION = { color: COLORS.CORN, shadowColor: COLORS.BUDDAH_GOLD, size: 28 }
const OFF_THE_PODIUM = { color: COLORS.MINE_SHAFT, shadowColor: COLORS.BLACK, size: 24 }

/**
 * Place 1 gives `CHAMPION`, 2 and 3 keep the look of a running season, and 4 or more gives
 * `OFF_THE_PODIUM`.
 */
const hexagonOf = (place: number) => {
  if (place === 1) return CHAMPION
  return place > 3 ? OFF_THE_PODIUM : IN_THE_RUNNING
}

/** The team's rank, on its picture. */
export const Rank = memo(({ rank, final = false }: Props) => {
  // A rank of 0 counts as no rank, too.
  if (!rank) return null
  const hexagon = final ? hexagonOf(rank) : IN_THE_RUNNING
  return (
    <View style={rankStyles.container} testID="rank">
      <HexagonWithShadow {...hexagon}>
        <Text style={[rankStyles.text, hexagon === CHAMPION && rankStyles.champion]}>{rank}</Text>
      </HexagonWithShadow>
    </View>
  )
})
