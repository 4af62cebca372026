import { getWaiverEnd } from '@/domain/player/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'

const SCREEN_OF = {
  ADD: SCREENS.ADD_PLAYER.KEY,
  CLAIM: SCREENS.ADD_PLAYER.KEY,
  CLAIM_BUDGET: SCREENS.ADD_PLAYER_WAIVER_BID.KEY,
} as const

/** How a team gets a player who has no team. */
export type Addition = keyof typeof SCREEN_OF

interface Route {
  /** Key of the screen where the user began. */
  readonly fromScreen: string
  readonly playerId: string
}

/** `claimType` is the result of `getPlayerClaimType`. */
export const getAddition = (
  inLeague: Parameters<typeof getWaiverEnd>[0],
  claimType: Exclude<Addition, 'ADD'>,
): Addition => (getWaiverEnd(inLeague) ? claimType : 'ADD')

/** Opens the flow that adds or claims the player. A claim from a budget starts with the bid. */
export const openAddition = (addition: Addition, route: Route) =>
  debouncedNavigate(NAVIGATORS.ADD_PLAYER, { screen: SCREEN_OF[addition], params: route })
