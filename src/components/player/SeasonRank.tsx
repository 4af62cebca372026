import { StyleSheet } from 'react-native'
import { HexagonWithBorder } from '../hexagon/HexagonWithBorder'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'

interface Props {
  readonly rank: number
  /** Makes the hexagon green, for the player that Velora recommends in a draft. */
  readonly velora?: boolean | undefined
}

const PLAIN = { borderColor: COLORS.SILVER, color: COLORS.WHITE }
const VELORA = { borderColor: COLORS.SPRING_GREEN, color: COLORS.SPRING_GREEN }

/** The rank of a player or a team, on the edge of the picture. */
export const SeasonRank = ({ rank, velora }: Props) => (
  <HexagonWithBorder {...(velora ? VELORA : PLAIN)} size={21} style={styles.place}>
    <Text accessibilityLabel={`Rank ${rank}`} style={styles.rank}>
      {rank}
    </Text>
  </HexagonWithBorder>
)

const styles = StyleSheet.create({
  place: { left: 1, position: 'absolute', top: 8 },
  rank: {
    color: COLORS.BLACK,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 10,
    lineHeight: 18,
    position: 'absolute',
    textAlign: 'center',
  },
})
