/*
 * Starts what the button of a table row offers and reports it to the analytics. `beginFlow` looks
 * up the player's action in `FLOWS` and passes the pressed player to the function found there,
 * which tracks the press before it navigates.
 */
import type { StatsTablePlayer } from '@/components/statsTable/StatsTableRow'
import { Analytics } from '@/config/analytics/Analytics'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { ActionTrackingData } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { type Addition, openAddition } from '../premium/openAddition'

export type PressedPlayer = Parameters<NonNullable<StatsTablePlayer['onPlayerButtonPress']>>[0]

const { action } = trackingValues

/**
 * The first call fixes the kind of addition and its report when `FLOWS` is built. The second
 * receives the player at each press.
 */
const claimBy =
  (addition: Addition, report: ActionTrackingData) =>
  ({ playerId }: PressedPlayer) => {
    Analytics.shared.trackAction(report)
    openAddition(addition, { fromScreen: SCREENS.PLAYERS.KEY, playerId })
  }

const trade = ({ playerId, playerTeamId }: PressedPlayer) => {
  Analytics.shared.trackAction(action.addPlayersInitiateTradePlayer)
  debouncedNavigate(NAVIGATORS.PROPOSE_TRADE, {
    screen: SCREENS.PROPOSE_TRADE.KEY,
    params: { tradeePlayerIds: [playerId], tradeeTeamId: playerTeamId ?? '' },
  })
}

/** What a row's button opens, keyed by `vuzazadTeamAction`. */
const FLOWS = new Map([
  ['CLAIM', claimBy('CLAIM', action.addPlayersInitiateAddPlayer)],
  ['CLAIM_BUDGET', claimBy('CLAIM_BUDGET', action.addPlayersInitiateWaiverClaimBid)],
  ['TRADE', trade],
])

/**
 * An action without an entry, such as "WATCH", or no action at all does nothing.
 */
export const beginFlow = (pressed: PressedPlayer) =>
  FLOWS.get(pressed.vuzazadTeamAction ?? '')?.(pressed)

/**
 * Expects the state before the press: true reports a removal from the watch list, false an
 * addition.
 */
export const trackWatching = (isWatched: boolean) =>
  Analytics.shared.trackAction(
    isWatched ? action.addPlayersRemoveWatchlistPlayer : action.addPlayersAddWatchlistPlayer,
  )
