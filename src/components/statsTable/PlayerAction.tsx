/*
 * Chooses what a table row shows in its action cell by looking up the player's action in a map of
 * small draw functions. Some entries bring a button that handles the press itself, others pass on
 * the row's `onPress`, and the rest only show a state. An action that is missing or has no entry
 * draws nothing.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { SCREENS } from '@/navigation/screens'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { AddPlayerButton } from '../player/AddPlayerButton'
import { BarredMove, BarredTrade } from '../player/BarredMove'
import { DropPlayerButton } from '../player/DropPlayerButton'
import { COLORS } from '../theme/colors'
import { statsTableRowStyles as styles } from './statsTableStyles'

/**
 * `PlayerColumn` lists these fields in its `DECISIVE`. A new field has to be added there too, or a
 * change to it can wait for a later redraw.
 */
export interface ActionOfPlayer {
  readonly playerId: string
  /** What the user can do with the player, such as "CLAIM", or why not, such as "LOCKED". */
  readonly vuzazadTeamAction?: string | null | undefined
  /** The user's team has an undecided claim for the player. */
  readonly isClaimed?: boolean | undefined
  readonly leagueId: string
  /** The vuzazad team that has the player. */
  readonly playerTeamId?: string | null | undefined
  /** Null while a change is being saved. */
  readonly watching?: boolean | null | undefined
}

interface Props extends ActionOfPlayer {
  /**
   * One handler for claims, trades, picks, watching and queueing, so the owner of the row must act
   * according to the current action. `ADD` and `DROP` don't use it.
   */
  readonly onPress: () => void
}

/**
 * Called as a plain function, not as a component. A hook in an entry would count as one of
 * `PlayerAction` and break React's order of hooks when the action changes.
 */
type Draw = (props: Props) => ReactNode

const ACTIONS: Readonly<Record<string, Draw>> = {
  ADD: ({ playerId }) => <AddPlayerButton fromScreen={SCREENS.PLAYERS.KEY} playerId={playerId} />,
  // Dropping needs the team that has the player; without its ID there is no button.
  DROP: ({ leagueId, playerId, playerTeamId }) =>
    playerTeamId ? (
      <DropPlayerButton leagueId={leagueId} playerId={playerId} teamId={playerTeamId} />
    ) : null,
  CLAIM: ({ isClaimed, onPress }) => (
    <Button
      accessibilityLabel={isClaimed ? 'Claimed' : 'Claim'}
      on={isClaimed}
      onPress={onPress}
      waiver
    />
  ),
  CLAIM_BUDGET: ({ isClaimed, onPress }) => (
    <Button
      accessibilityLabel={isClaimed ? 'Claimed' : 'Claim budget'}
      on={isClaimed}
      onPress={onPress}
      waiver
    />
  ),
  LOCKED: () => <BarredMove barred="LOCKED" />,
  NO_CLAIMS: () => <BarredMove barred="NO_CLAIMS" />,
  NO_MANAGER: () => <BarredMove barred="NO_MANAGER" />,
  NO_PLACE: () => <BarredMove barred="NO_PLACE" />,
  // Takes no reason, unlike the barred moves above.
  NO_TRADES: () => <BarredTrade />,
  TRADE: ({ onPress }) => <Button accessibilityLabel="Trade" onPress={onPress} trade />,
  PICK: ({ onPress }) => <Button accessibilityLabel="Pick" add onPress={onPress} />,
  // Has no `onPress`, because the pick is already under way.
  PICKING: () => <Button add loading />,
  // Null counts as neither on nor off: the button shows that it is loading, with the label "Watch
  // player".
  WATCH: ({ onPress, watching }) => (
    <Button
      accessibilityLabel={watching ? 'Unwatch player' : 'Watch player'}
      loading={watching === null}
      on={watching === true}
      onPress={onPress}
      watch
    />
  ),
  // Shows no loading state, so null looks the same as not queued.
  QUEUE: ({ onPress, watching }) => (
    <Button
      accessibilityLabel={watching ? 'Unqueue player' : 'Queue player'}
      on={watching === true}
      onPress={onPress}
      watch
    />
  ),
  DISABLED: () => <Button add disabled />,
  UNDROPPABLE: () => (
    <View style={styles.undroppable}>
      <Icon color={COLORS.WHITE} name={ICON_TYPES.VUZAZAD_REMOVE} size={24} />
    </View>
  ),
  NONE: () => <View style={styles.noAction} />,
}

/** The button of a row, such as the one for adding the player. */
export const PlayerAction = (props: Props) => ACTIONS[props.vuzazadTeamAction ?? '']?.(props)
