/*
 * Puts a player's header row and this week's game on one card. The header is built here, and
 * everything about the game goes on to `GameOfPlayer`. The card holds no state of its own: the
 * checkbox reports through `onSelect`, a press on the card through `onPress`, and the caller
 * passes the new `selected` back.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatPoints } from '@/domain/points/points'
import type { PlayerPoints } from '@/domain/points/types'
import { fitted } from '@/platform/views/fitted'
import { pressArea, pressAreaButton } from '../button/pressArea'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { CardItem } from '../card/CardItem'
import { CHECKBOX_REACH, Checkbox } from '../checkbox/Checkbox'
import { cardTexts } from '../player/cardTexts'
import { PlayerAvatar } from '../player/PlayerAvatar'
import { logoDisc, QORTeamLogo } from '../player/QORTeamLogo'
import { Points } from '../points/Points'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { BaseSelectablePlayerCard } from './BaseSelectablePlayerCard'
import { GameOfPlayer } from './GameOfPlayer'
import type { PlayerOfCard } from './opponent'

type AvatarProps = ComponentProps<typeof PlayerAvatar>

type Props = PlayerOfCard &
  Pick<AvatarProps, 'adConfig' | 'analytics'> & {
    /**
     * Actual points show only during and after the game; the projected ones below them show at
     * every stage.
     */
    readonly points?: Pick<PlayerPoints, 'actual' | 'projected'> | undefined
    /**
     * Takes a column of fixed width before the avatar, and no room when empty.
     */
    readonly rosterSlotAbbr?: string | undefined
    readonly hidePlayerRank?: boolean | undefined
    readonly raised?: boolean | undefined
    /** Shows a checkbox. */
    readonly selectable?: boolean | undefined
    readonly selected?: boolean | undefined
    /** Disables the checkbox. */
    readonly disabled?: boolean | undefined
    /** Why the player can't be selected. */
    readonly note?: string | undefined
    /** Gets the checkbox's state before the press. */
    readonly onSelect?: ((wasSelected: boolean) => void) | undefined
    readonly onPress?: (() => void) | undefined
  }

/** A player's card with the week's points and game. It can be selected or opened. */
export const SelectablePlayerCard = ({
  adConfig,
  analytics,
  disabled,
  hidePlayerRank,
  note,
  onPress,
  onSelect,
  points,
  raised,
  rosterSlotAbbr,
  selectable = true,
  selected,
  ...ofPlayer
}: Props) => {
  // `ofPlayer` is what remains after the props named above, and all of it is spread into
  // `GameOfPlayer`. A new prop of the card itself has to be named there, or it is passed on too.
  const { ingame, player, postgame } = ofPlayer
  const { position, qorTeamAbbr, shortName } = player
  // Before the game `Points` gets 0, which it draws as a dash, even if actual points were passed
  // in. The line under the name is "OWL - WR" with a club and "WR" without one. The key mounts a
  // new `Text` when the name changes.
  const card = (
    <BaseSelectablePlayerCard raised={raised}>
      <CardItem flexDirection="row" header>
        <View style={styles.header}>
          {rosterSlotAbbr ? (
            <Text style={[cardTexts.club, styles.slot]}>{rosterSlotAbbr}</Text>
          ) : null}
          <PlayerAvatar
            adConfig={adConfig}
            analytics={analytics}
            hideRank={hidePlayerRank}
            playerId={player.qorGlobalEntityId}
            size={48}
          />
          <QORTeamLogo {...logoDisc} teamAbbr={qorTeamAbbr} />
          <View {...(onPress && pressAreaButton(onPress))} style={styles.names}>
            <Text {...fitted} key={shortName} numberOfLines={1} style={cardTexts.name}>
              {shortName}
            </Text>
            <Text style={cardTexts.club}>
              {qorTeamAbbr ? `${qorTeamAbbr} - ${position}` : position}
            </Text>
            {note ? <Text style={[cardTexts.club, styles.note]}>{note}</Text> : null}
          </View>
          <View>
            <Points justifyContent="flex-end" value={ingame || postgame ? points?.actual : 0} />
            <Text style={cardTexts.figure}>{formatPoints(points?.projected)}</Text>
          </View>
          {selectable ? (
            <Checkbox
              accessibilityLabel={shortName}
              checked={selected}
              disabled={disabled}
              hitSlop={CHECKBOX_REACH}
              onValueChange={onSelect}
            />
          ) : null}
        </View>
      </CardItem>
      <CardItem flexDirection="row" footer>
        <GameOfPlayer {...ofPlayer} />
      </CardItem>
    </BaseSelectablePlayerCard>
  )
  // Without `onPress` there is no touchable around the card, and only its own parts can react to a
  // press.
  if (!onPress) return card
  return (
    <TouchableDebounce {...pressArea} onPress={onPress}>
      {card}
    </TouchableDebounce>
  )
}

/**
 * `names` takes the width that the other parts leave, so a long name is held to its line and
 * doesn't push the points or the checkbox away.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 8 },
  slot: { color: COLORS.MINE_SHAFT, textAlign: 'center', width: 40 },
  names: { flex: 1 },
  note: { color: COLORS.SCORPION },
})
