/*
 * Draws a seed in a circle, a rank in a hexagon, or nothing. The badge is positioned absolutely
 * and takes no space in the layout, so the parent has to leave room for it.
 */
import { StyleSheet, View } from 'react-native'
import { HexagonWithShadow } from '../hexagon/HexagonWithShadow'
import { rankStyles } from '../leagueCard/rankStyles'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

interface Props {
  readonly rank?: number | null | undefined
  readonly playoffSeed?: number | string | null | undefined
  /** Shows the seed instead of the rank. Without a seed there is no badge. */
  readonly showPlayoffSeed?: boolean | undefined
}

const SIZE = 24

/** A team's rank or playoff seed, on the corner of its picture. */
export const TeamBadge = ({ playoffSeed, rank, showPlayoffSeed }: Props) => {
  if (showPlayoffSeed) {
    return playoffSeed ? (
      <View style={[styles.badge, styles.seed]}>
        <Text accessibilityLabel={`Seed ${playoffSeed}`} style={styles.seedText}>
          {playoffSeed}
        </Text>
      </View>
    ) : null
  }
  // A rank of 0 gives `null` here. With `rank && ...`, the 0 itself would be returned, and React
  // Native can't draw a bare number outside a `Text`.
  return rank ? (
    <View style={styles.badge}>
      <HexagonWithShadow color={COLORS.CERULEAN} shadowColor={COLORS.DEEP_CERULEAN} size={SIZE}>
        <Text accessibilityLabel={`Rank ${rank}`} style={rankStyles.text}>
          {rank}
        </Text>
      </HexagonWithShadow>
    </View>
  ) : null
}

/**
 * A `left` of -10 leaves 14 of the badge's 24 over the picture. The seed's `lineHeight` equals the
 * height of the circle, which centres its single line, so both have to change together.
 */
const styles = StyleSheet.create({
  badge: { height: SIZE, left: -10, position: 'absolute', top: 0, width: SIZE },
  seed: { backgroundColor: COLORS.WHITE, borderRadius: SIZE / 2 },
  seedText: {
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 12,
    lineHeight: SIZE,
    textAlign: 'center',
  },
})
