/*
 * Lists what one team gained or lost in an event, as player rows followed by rows for draft picks.
 * `managerAction` selects an optional team header, the spacing between the rows and whether a bid
 * is shown. It draws no card of its own, so several of these blocks can stand in one card.
 */
import { View } from 'react-native'
import { doesExist } from '@/util/values'
import { Icon } from '../icons/Icon'
import { Text } from '../text/Text'
import {
  avatarBackground,
  playerRowStyles,
  teamTransactionStyles as styles,
} from './feedCardStyles'
import { MovedPlayer } from './MovedPlayer'
import { TRADED } from './playerGlyphs'
import { TeamHeader } from './TeamHeader'
import type { FeedCardDraftPick, FeedCardPlayer, Manager, PlayerRowsProps } from './types'

interface Props extends Manager, PlayerRowsProps {
  /** "trade", "trade_with_drop", "waiver", "add", "drop" or "add_drop". */
  readonly managerAction?: string | undefined
  /**
   * This team's players, one row each. They aren't added to `eventPlayers`, which is what a tap
   * reports.
   */
  readonly players?: readonly FeedCardPlayer[] | undefined
  /**
   * Missing entries are filtered out before the destructuring in `map`, which would throw on
   * `null`. Each `id` serves as a key and must be unique in the list.
   */
  readonly draftPicks?: readonly (FeedCardDraftPick | null | undefined)[] | undefined
  /** For `onPress`: players of the event, including those of other teams. */
  readonly eventPlayers?: readonly FeedCardPlayer[] | undefined
  /** The bid of a waiver claim. */
  readonly waiverBudget?: number | string | null | undefined
  /** Leaves space below. */
  readonly bottom?: boolean | undefined
}

/** Manager's action → text after the team's name. The team isn't shown for adds and drops. */
const TEAM_LINES = new Map([
  ['trade', { action: 'receives', isTrade: true }],
  ['trade_with_drop', { action: 'dropped', isTrade: true }],
  ['waiver', { action: undefined, isTrade: false }],
])

/** One side of a trade, a waiver claim, or an add or drop. */
export const TeamTransaction = ({
  bottom = false,
  draftPicks = [],
  eventPlayers = [],
  managerAction = '',
  managerImageUrl,
  managerName,
  players = [],
  teamName,
  waiverBudget,
  ...rows
}: Props) => {
  // An action outside the table, including the default empty string, gives `undefined`: no header,
  // and spacing as for a move that isn't a trade.
  const teamLine = TEAM_LINES.get(managerAction)
  // `Number` only tests the bid; the text shows it as given. 12 or "12" becomes " ($12)", while 0,
  // "0", `null`, `undefined` and text that isn't a number leave the price empty.
  const price = managerAction === 'waiver' && Number(waiverBudget) ? ` ($${waiverBudget})` : ''
  // In a trade every player but the last stands apart: with two players, index 0 passes `true` and
  // index 1 `false`. Other moves must pass `undefined` rather than `false`, because only
  // `undefined` lets `MovedPlayer` apply its own default.
  return (
    <View style={[styles.block, bottom && styles.bottom]} testID="teamTransaction">
      {teamLine ? (
        <TeamHeader
          avatarBackground={avatarBackground}
          avatarImageUrl={managerImageUrl}
          managerAction={teamLine.action}
          managerName={managerName}
          teamName={teamName}
        />
      ) : null}
      <View style={styles.rows}>
        {players.map((player, index) => (
          <MovedPlayer
            {...rows}
            apart={teamLine?.isTrade ? index < players.length - 1 : undefined}
            key={`${player.type} ${player.playerId}`}
            managerAction={managerAction}
            player={player}
            players={eventPlayers}
            price={player.type === 'add' ? price : ''}
          />
        ))}
        {draftPicks.filter(doesExist).map(({ headerText, id, teamName: pickOf }) => (
          <View key={id} style={[playerRowStyles.row, styles.draftPick]}>
            <Icon color={TRADED.color} name={TRADED.name} size={24} />
            <View style={playerRowStyles.texts}>
              <Text style={playerRowStyles.name}>{headerText}</Text>
              <Text style={playerRowStyles.teamAndPosition}>{pickOf}</Text>
            </View>
          </View>
        ))}
      </View>
    </View>
  )
}
