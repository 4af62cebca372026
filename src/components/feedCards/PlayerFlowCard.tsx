/*
 * Lays out an event of one team as a card with the time, the team, its moved players and an empty
 * footer. `managerAction` decides where the team goes: a trade or waiver puts a title in the
 * header and the team in the body, while other values put the team in the header.
 */
import { View } from 'react-native'
import type { DateLike } from '@/util/dates'
import { Age } from '../age/Age'
import { CardItem } from '../card/CardItem'
import { Text } from '../text/Text'
import { BaseFeedCard } from './BaseFeedCard'
import { avatarBackground, playerFlowCardStyles as styles } from './feedCardStyles'
import { MovedPlayer } from './MovedPlayer'
import { TeamHeader } from './TeamHeader'
import type { FeedCardPlayer, Manager, PlayerRowsProps } from './types'

/**
 * Props that aren't taken out by name, such as `onPress` and `hidePlayerRank`, pass through `rows`
 * to each player.
 */
interface Props extends Manager, PlayerRowsProps {
  /** "add", "drop", "add_drop", "trade" or "waiver". */
  readonly managerAction?: string | undefined
  /**
   * The combination of `type` and `playerId` must be unique here, as it forms the row's key, such
   * as "drop Cole". The whole list also goes to each row, for its `onPress`.
   */
  readonly players?: readonly FeedCardPlayer[] | undefined
  readonly timestamp?: DateLike
}

/** Moves that the league processes. Their cards start with a title, all others with the team. */
const SETTLED = new Map([
  ['trade', { headerText: 'Trade Processed', action: 'receives' }],
  ['waiver', { headerText: 'Waiver Claim Processed', action: undefined }],
])

/** The players that a manager added, dropped or received. */
export const PlayerFlowCard = ({
  managerAction = '',
  managerImageUrl,
  managerName,
  players = [],
  teamName,
  timestamp,
  ...rows
}: Props) => {
  // `undefined` for "add", "drop", "add_drop" and the default empty string.
  const settled = SETTLED.get(managerAction)
  const team = (
    <TeamHeader
      avatarBackground={avatarBackground}
      avatarImageUrl={managerImageUrl}
      managerAction={settled?.action}
      managerName={managerName}
      teamName={teamName}
    />
  )
  // `team` is placed once, in the header or in the body, depending on `settled`.
  return (
    <BaseFeedCard testID="playerFlowCard">
      <CardItem flexDirection="row" header>
        {settled ? <Text style={styles.headerText}>{settled.headerText}</Text> : team}
        <Text style={[styles.time, !settled && styles.besideTeam]}>
          <Age date={timestamp} />
        </Text>
      </CardItem>
      <CardItem body padding={0}>
        <View style={styles.body}>
          {settled ? team : null}
          <View>
            {players.map((player) => (
              <MovedPlayer
                {...rows}
                key={`${player.type} ${player.playerId}`}
                managerAction={managerAction}
                player={player}
                players={players}
              />
            ))}
          </View>
        </View>
      </CardItem>
      <CardItem footer />
    </BaseFeedCard>
  )
}
