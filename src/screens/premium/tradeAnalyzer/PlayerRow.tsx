/*
 * Draws one line of a roster: the player's picture, club logo, name, club with position, and the
 * projected points for one season. The player and the season come from the parent.
 */
import { StyleSheet, View } from 'react-native'
import { cardTexts } from '@/components/player/cardTexts'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { VuzazadPlayer } from '@/domain/player/types'
import { figureOf } from '@/domain/stats/figureOf'

interface Props {
  /**
   * The person id and the club can be absent, and empty strings then take their place. Without a
   * club, the second line is the position alone, such as "RB" instead of "XYZ - RB".
   */
  readonly player: VuzazadPlayer
  /**
   * Key of the season in the player's projections. If the projections or this season are missing,
   * `figureOf` gets `undefined`.
   */
  readonly season: string
}

/** A player with the points projected for the rest of the season. */
export const PlayerRow = ({ player, season }: Props) => (
  <View style={styles.row}>
    <PlayerAvatar playerId={player.qorGlobalEntityId ?? ''} />
    <View style={styles.logo}>
      <QORTeamLogo imageSize={24} rounded size={32} teamAbbr={player.qorTeamAbbr ?? ''} />
    </View>
    <View style={styles.words}>
      <Text numberOfLines={1} style={styles.name}>
        {player.name}
      </Text>
      <Text style={cardTexts.club}>
        {[player.qorTeamAbbr, player.position].filter(Boolean).join(' - ')}
      </Text>
    </View>
    <Text style={styles.points}>
      {figureOf(player.restOfSeasonProjectedStats?.season?.[season], 'pts')}
    </Text>
  </View>
)

/**
 * `words` fills the free width, which pushes the points to the right end and limits the name to
 * one line.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomColor: rgba(COLORS.BLACK, 0.08),
    borderBottomWidth: 0.5,
    flexDirection: 'row',
    paddingBottom: 13,
    paddingTop: 9,
  },
  logo: { marginHorizontal: 10 },
  words: { flex: 1 },
  name: { ...LETTERING.strongText, color: COLORS.BLACK },
  points: { ...LETTERING.strongLead, color: COLORS.BLACK, paddingLeft: 8 },
})
