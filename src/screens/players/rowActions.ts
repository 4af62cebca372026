import type { StatsTablePlayer } from '@/components/statsTable/StatsTableRow'
import { Analytics } from '@/config/analytics/Analytics'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'

export type PressedPlayer = Parameters<NonNullable<StatsTablePlayer['onPlayerButtonPress']>>[0]

const { action, view } = trackingValues

const claimOf = ({ playerId }: PressedPlayer) => ({ fromScreen: SCREENS.PLAYERS.KEY, playerId })

/** The flow that each action of a row begins. */
const FLOWS = new Map([
  [
    'CLAIM',
    {
      action: action.addPlayersInitiateAddPlayer,
      navigator: NAVIGATORS.ADD_PLAYER,
      paramsOf: claimOf,
      screen: SCREENS.ADD_PLAYER.KEY,
    },
  ],
  [
    'CLAIM_BUDGET',
    {
      action: action.addPlayersInitiateWaiverClaimBid,
      navigator: NAVIGATORS.ADD_PLAYER,
      paramsOf: claimOf,
      screen: SCREENS.ADD_PLAYER_WAIVER_BID.KEY,
    },
  ],
  [
    'TRADE',
    {
      action: action.addPlayersInitiateTradePlayer,
      navigator: NAVIGATORS.PROPOSE_TRADE,
      paramsOf: ({ playerId, playerTeamId }: PressedPlayer) => ({
        tradeePlayerIds: [playerId],
        tradeeTeamId: playerTeamId,
      }),
      screen: SCREENS.PROPOSE_TRADE.KEY,
    },
  ],
])

export const beginFlow = (pressed: PressedPlayer) => {
  const flow = FLOWS.get(pressed.vuzazadTeamAction ?? '')
  if (!flow) return
  Analytics.shared.trackAction(flow.action)
  debouncedNavigate(flow.navigator, {
    screen: flow.screen,
    params: { ...flow.paramsOf(pressed), fromAnalytics: view.players },
  })
}

export const trackWatching = (isWatched: boolean) =>
  Analytics.shared.trackAction(
    isWatched ? action.addPlayersRemoveWatchlistPlayer : action.addPlayersAddWatchlistPlayer,
  )
