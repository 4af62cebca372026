/*
 * Shows one player of a trade as a card with a picture, a status badge, the club, the name and the
 * position. `PlayerCard` finds the player in the store by person id and hands the result to
 * `BasePlayerCard`, which draws it. If there is no such player, the card keeps its structure and
 * its texts stay empty.
 */
import { StyleSheet, View } from 'react-native'
import { connect } from 'react-redux'
import { Image } from '@/components/image/Image'
import { PlayerStatusBadge } from '@/components/player/PlayerStatusBadge'
import { QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { shadow } from '@/components/theme/shadow'
import { getPlayerByQorGlobalEntityId, getPlayerImage } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import type { RootState } from '@/store/types'

interface Own {
  /** The player's person id. */
  readonly playerId: string
}

interface Props {
  /**
   * When it is `undefined`, the status and the club fall back to empty strings. The line under the
   * name joins just the parts that exist: "XYZ - QB" with a club, "QB" without one.
   */
  readonly player: VuzazadPlayer | undefined
}

/** One of the two players who would change teams. */
export const BasePlayerCard = ({ player }: Props) => (
  <View style={styles.card}>
    <View style={styles.top}>
      <Image
        cropMode="fit"
        resizeMode="contain"
        source={getPlayerImage(player)}
        style={styles.picture}
      />
      <View style={styles.badge}>
        <PlayerStatusBadge injuryStatus={player?.injuryGameStatus ?? ''} large />
      </View>
    </View>
    <View style={styles.row}>
      <QORTeamLogo size={32} teamAbbr={player?.qorTeamAbbr ?? ''} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.name}>
          {player?.name}
        </Text>
        <Text style={styles.club}>
          {[player?.qorTeamAbbr, player?.position].filter(Boolean).join(' - ')}
        </Text>
      </View>
    </View>
  </View>
)

/**
 * `playerId` is a person id here, hence the selector by `qorGlobalEntityId`. An id of the other
 * kind, as `getVuzazadPlayerId` gives, wouldn't fit.
 */
export const PlayerCard = connect(({ playerState }: RootState, { playerId }: Own) => ({
  player: getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId: playerId }),
}))(BasePlayerCard)

/**
 * Used for the card and again for the upper corners of the gray area, because the card doesn't
 * clip its children and square corners would stick out.
 */
const RADIUS = 8

/**
 * The badge spans the full width to be centered, and hangs 10 below the gray area. The row's
 * vertical padding of 11 leaves room for it above the name.
 */
const styles = StyleSheet.create({
  card: {
    ...shadow({ offset: { height: 1, width: 0 }, radius: 2 }),
    backgroundColor: COLORS.WHITE,
    borderRadius: RADIUS,
    // Keeps both cards at the same height, even if one name takes more lines.
    flexGrow: 1,
  },
  top: {
    alignItems: 'center',
    backgroundColor: COLORS.WILD_SAND,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  picture: { height: 140, width: 140 },
  badge: { alignItems: 'center', bottom: -10, left: 0, position: 'absolute', right: 0 },
  row: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: 6, paddingVertical: 11 },
  words: { flex: 1, marginLeft: 10 },
  name: { ...LETTERING.strongLead, color: COLORS.BLACK },
  club: { ...LETTERING.caption, color: COLORS.BLACK },
})
