/*
 * Draws a player's cell in a table: the avatar unless `hidePicture` is set, then the short name,
 * the club line and, for a player with a `qorTeamAbbr`, a line about the game. `TablePlayer` takes
 * out the props it uses itself and hands the rest, the `TablePlayerGame` fields, to `GameLine`.
 * That one chooses between "BYE", nothing at all, and the game clock beside the opponent, whose
 * colour depends on `rankAgainstPosition`.
 */
import { StyleSheet, View } from 'react-native'
import type { VuzazadPlayer } from '@/domain/player/types'
import { useLanguage } from '@/i18n/useLanguage'
import { fitted } from '@/platform/views/fitted'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { pressArea, pressAreaButton } from '../button/pressArea'
import { spokenName } from '../button/spokenName'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { cardTexts } from './cardTexts'
import { getDifficultyColor } from './difficultyColor'
import { PlayerAvatar } from './PlayerAvatar'
import {
  getClubLine,
  getGameClock,
  getOpponentText,
  type Opponent,
  type TablePlayerGame,
} from './tablePlayerTexts'

interface ListedPlayer
  extends Pick<
    VuzazadPlayer,
    'byeWeek' | 'name' | 'position' | 'qorGlobalEntityId' | 'qorTeamAbbr'
  > {
  readonly shortName?: string | undefined
}

interface Props extends TablePlayerGame {
  /**
   * May be missing: the full name then falls back to an empty string and the game line is left
   * out.
   */
  readonly player?: ListedPlayer | undefined
  /** The player's club has no game this week. */
  readonly bye?: boolean | undefined
  readonly advanced?: { readonly opponent?: Opponent | undefined } | undefined
  readonly showByeWeek?: boolean | undefined
  /**
   * Only greys the name and the club line. Whether the cell reacts to a press depends on `onPress`
   * alone.
   */
  readonly disabled?: boolean | undefined
  readonly hidePicture?: boolean | undefined
  readonly hidePlayerRank?: boolean | undefined
  readonly analytics?: Partial<ViewTrackingData> | undefined
  /** All players of the table. Their stories play one after another. */
  readonly avatarGroupIds?: readonly string[] | undefined
  readonly onPress?: (() => void) | undefined
}

/**
 * Kept outside the component, so that each render passes the same object to `PlayerAvatar`.
 */
const ADS = { iuSection: 'video/myteam/players', title: 'players' }

/** The player of a table's row, with the score or time of the game. */
export const TablePlayer = ({
  advanced,
  analytics,
  avatarGroupIds,
  bye,
  disabled,
  hidePicture,
  hidePlayerRank,
  onPress,
  player,
  showByeWeek,
  ...ofGame
}: Props) => {
  const { qorGlobalEntityId, qorTeamAbbr, shortName } = player ?? {}
  const name = player?.name ?? ''
  // False or undefined for a player who isn't disabled, which a style array ignores. It comes last
  // in the arrays, so its colour wins over the one in `styles.club`.
  const greyed = disabled && styles.disabled
  return (
    <TouchableDebounce
      {...pressArea}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.cell, !hidePicture && styles.beforePicture]}
    >
      {hidePicture ? null : (
        <PlayerAvatar
          adConfig={ADS}
          analytics={analytics}
          avatarGroupIds={avatarGroupIds}
          hideRank={hidePlayerRank}
          playerId={qorGlobalEntityId}
          size={56}
        />
      )}
      <View
        {...pressAreaButton(onPress)}
        accessibilityLabel={spokenName(shortName, `${name} - Click to view player info`)}
        style={styles.texts}
      >
        <Text
          {...(hidePicture && fitted)}
          key={shortName}
          accessibilityLabel={name}
          numberOfLines={1}
          style={[styles.name, greyed]}
        >
          {shortName}
        </Text>
        <Text numberOfLines={1} style={[styles.club, greyed]}>
          {getClubLine(player, showByeWeek)}
        </Text>
        {qorTeamAbbr ? <GameLine {...ofGame} bye={bye} opponent={advanced?.opponent} /> : null}
      </View>
    </TouchableDebounce>
  )
}

interface GameLineProps extends TablePlayerGame {
  readonly bye: boolean | undefined
  readonly opponent: Opponent | undefined
}

const GameLine = ({ bye, opponent, ...ofGame }: GameLineProps) => {
  // Called before the early returns, because React needs the same hooks in the same order on each
  // render.
  useLanguage()
  // Checked first, so a bye wins even if a game was passed too.
  if (bye) return <Text style={styles.game}>BYE</Text>
  if (!ofGame.game) return null
  return (
    <View style={styles.gameLine}>
      <Text numberOfLines={1} style={styles.game} testID="gameClockText">
        {getGameClock(ofGame)}
      </Text>
      <Text
        numberOfLines={1}
        style={[styles.game, getDifficultyColor(opponent?.rankAgainstPosition)]}
      >
        {getOpponentText(opponent, ofGame.postgame)}
      </Text>
    </View>
  )
}

/**
 * `texts` is at most 144 wide including its padding, which leaves 144 - 2 * 8 = 128 for the words.
 */
const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    flexDirection: 'row',
    flexShrink: 1,
    marginLeft: 2,
  },
  beforePicture: { paddingLeft: 12 },
  texts: { flexShrink: 1, maxWidth: 144, paddingHorizontal: 8 },
  name: { ...cardTexts.name, letterSpacing: 0.5 },
  club: { ...cardTexts.club, letterSpacing: 0.4 },
  disabled: { color: COLORS.BOULDER },
  gameLine: { flexDirection: 'row', gap: 4 },
  game: cardTexts.game,
})
