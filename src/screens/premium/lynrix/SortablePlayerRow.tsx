/*
 * Draws one row of a list of backups that the user reorders by hand: the place, the player's
 * picture and club, the texts, the points and a handle for dragging. The row keeps no state.
 * Whatever the parent passes besides the card and the index goes on to the handle unchanged, and
 * the row itself reads just `active` from it, to add a shadow.
 */
import { StyleSheet, View } from 'react-native'
import { cardTexts } from '@/components/player/cardTexts'
import { getDifficultyColor } from '@/components/player/difficultyColor'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { getClubLine } from '@/components/player/tablePlayerTexts'
import { Points } from '@/components/points/Points'
import { SortHandle, type SortHandleProps } from '@/components/sortableList/SortHandle'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { shadow } from '@/components/theme/shadow'
import { formatPoints } from '@/domain/points/points'
import { getGameLine } from './gameLine'
import type { BackupCard } from './lynrixView'

interface Props extends SortHandleProps {
  readonly card: BackupCard
  /** Place among the backups, from 0. */
  readonly index: number
}

/** A backup that the user can drag to another place. */
export const SortablePlayerRow = ({ card, index, ...handle }: Props) => {
  // `ingame` and `postgame` decide which points appear: while both are falsy, the row shows 0
  // instead of `points.actual`. The projected points below them are shown in either case.
  const { advanced, ingame, player, points, postgame } = card
  // Empty without a club or a known game. The text element is then left out, so that no blank line
  // takes up space under the club.
  const gameLine = getGameLine(card)
  return (
    <View style={[styles.row, handle.active && styles.lifted]}>
      <Text style={styles.place}>{index + 1}</Text>
      <PlayerAvatar playerId={card.qorGlobalEntityId} size={56} />
      <QORTeamLogo {...logoDisc} teamAbbr={player.qorTeamAbbr} />
      <View style={styles.texts}>
        <Text accessibilityLabel={player.name} numberOfLines={1} style={cardTexts.name}>
          {player.shortName}
        </Text>
        <Text numberOfLines={1} style={cardTexts.club}>
          {getClubLine(player)}
        </Text>
        {gameLine ? (
          <Text
            style={[cardTexts.game, getDifficultyColor(advanced.opponent.rankAgainstPosition)]}
            testID="gameTimeText"
          >
            {gameLine}
          </Text>
        ) : null}
      </View>
      <View style={styles.points}>
        <Points justifyContent="flex-end" value={ingame || postgame ? points.actual : 0} />
        <Text style={cardTexts.figure}>{formatPoints(points.projected)}</Text>
      </View>
      <SortHandle {...handle} />
    </View>
  )
}

/**
 * `texts` takes the width that the other parts leave, which keeps the points and the handle at the
 * right end however short the name is.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: COLORS.ALABASTER,
    borderBottomColor: rgba(COLORS.BLACK, 0.04),
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 6,
    paddingRight: 8,
    paddingVertical: 4,
  },
  lifted: shadow({ offset: { height: 2, width: 0 }, opacity: 0.24, radius: 6 }),
  place: { ...LETTERING.label, textAlign: 'center', width: 38 },
  texts: { flex: 1 },
  points: { marginRight: 18 },
})
