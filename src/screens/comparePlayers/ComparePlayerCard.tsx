/*
 * Draws one half of the pair at the top of the comparison. With a player it shows picture, name,
 * club, status, owner and a remove button; without one it shows an invitation of the same shape.
 * The remove button only reports the player's id, and the parent changes the selection.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Image } from '@/components/image/Image'
import { cardTexts } from '@/components/player/cardTexts'
import { PlayerStatusBadge } from '@/components/player/PlayerStatusBadge'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { getPlayerImage, getPlayerShortName } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'

/**
 * `player` decides which of the two forms is drawn; the other properties matter only when it is
 * present.
 */
interface Props {
  readonly color: string
  readonly onRemove: (playerId: string) => void
  /** Missing for an empty place. */
  readonly player?: VuzazadPlayer | undefined
  /** The name of the team that has the player. */
  readonly teamName?: string | null | undefined
}

/** A selected player, or an empty place. */
export const ComparePlayerCard = ({ player, ...card }: Props) =>
  player ? (
    <ChosenPlayer {...card} player={player} />
  ) : (
    <View style={[styles.card, styles.free]}>
      <Text style={styles.invitation}>Choose a player to compare</Text>
    </View>
  )

/**
 * The intersection makes `player` required here, as `ComparePlayerCard` has already dealt with its
 * absence.
 */
const ChosenPlayer = ({
  color,
  onRemove,
  player,
  teamName,
}: Props & { readonly player: VuzazadPlayer }) => {
  const { playerId, position, qorTeamAbbr, waiverEndDate } = player
  // Missing data falls back piece by piece. `||` also skips an empty image address or team name,
  // which `??` would keep. Filtering before the join avoids a stray dash: without a club, position
  // 'RB' gives 'RB' and not ' - RB'. A player without a team name is shown as 'Waivers' if there
  // is a waiver end date, otherwise as 'Free Agent'.
  return (
    <View style={[styles.card, styles.edge]}>
      <View style={styles.face}>
        <Image
          cropMode="fit"
          resizeMode="contain"
          source={player.largeImageUrl || getPlayerImage(player)}
          style={styles.picture}
        />
        <View style={[styles.names, { borderTopColor: color }]}>
          <Text numberOfLines={1} style={styles.name}>
            {getPlayerShortName(player)}
          </Text>
          <Text numberOfLines={1} style={styles.club}>
            {[qorTeamAbbr, position].filter(Boolean).join(' - ')}
          </Text>
          <View style={styles.badge}>
            <PlayerStatusBadge injuryStatus={player.injuryGameStatus ?? ''} large />
          </View>
        </View>
        <Text numberOfLines={1} style={styles.owner}>
          {teamName || (waiverEndDate ? 'Waivers' : 'Free Agent')}
        </Text>
        <View style={styles.logo}>
          <QORTeamLogo {...logoDisc} teamAbbr={qorTeamAbbr ?? ''} />
        </View>
        <View style={styles.remove}>
          <Button
            accessibilityLabel="Remove"
            close
            onPress={() => onRemove(playerId ?? '')}
            small
          />
        </View>
      </View>
    </View>
  )
}

/**
 * Shared by the card and the face inside it, so that their corners line up.
 */
const RADIUS = 8
const INSET = 8
/**
 * Serves as the width of the coloured line and as part of the badge's offset, which comes to -10 -
 * 4 = -14. A thicker line therefore moves the badge up with it.
 */
const LINE = 4

/**
 * `flex: 1` together with `aspectRatio: 1` gives both cards equal width and a square shape. The 2
 * points of padding in `edge` leave a strip of the darker background under the face, like a lower
 * edge. `overflow: 'hidden'` on the face clips the picture to the rounded corners. The logo and
 * the remove button are positioned absolutely, so they lie over the picture without taking space
 * from it.
 */
const styles = StyleSheet.create({
  card: { aspectRatio: 1, borderRadius: RADIUS, flex: 1 },
  free: {
    backgroundColor: rgba(COLORS.BLACK, 0.04),
    justifyContent: 'center',
  },
  // The padding is on the text. On the card, it would make this card wider than the other one.
  invitation: {
    ...LETTERING.strongLead,
    color: COLORS.MINE_SHAFT,
    paddingHorizontal: 30,
    textAlign: 'center',
  },
  edge: { backgroundColor: rgba(COLORS.BLACK, 0.12), paddingBottom: 2 },
  face: {
    backgroundColor: COLORS.ALABASTER,
    borderRadius: RADIUS,
    flex: 1,
    overflow: 'hidden',
    paddingBottom: INSET,
  },
  picture: { backgroundColor: COLORS.WHITE, flex: 1 },
  names: {
    alignItems: 'baseline',
    borderTopWidth: LINE,
    flexDirection: 'row',
    gap: 4,
    justifyContent: 'center',
    paddingHorizontal: INSET,
    paddingTop: INSET,
  },
  name: { ...cardTexts.name, flexShrink: 1 },
  club: { ...cardTexts.club, flexShrink: 0 },
  // Centres the badge on the coloured line.
  badge: { alignItems: 'center', left: 0, position: 'absolute', right: 0, top: -10 - LINE },
  owner: { ...LETTERING.caption, paddingHorizontal: INSET, textAlign: 'center' },
  logo: { left: INSET, position: 'absolute', top: INSET },
  remove: { position: 'absolute', right: INSET, top: INSET },
})
