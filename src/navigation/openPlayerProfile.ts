import type { ViewTrackingData } from '@/tracking/trackingData'
import { debouncedNavigate } from './navigationFunctions'
import { NAVIGATORS, SCREENS } from './screens'

/** One card of the profiles; the names stand on it until the player is loaded. */
export interface ProfiledPlayer {
  readonly playerId: string
  readonly firstName?: string | undefined
  readonly lastName?: string | undefined
}

export interface PlayerProfileRoute {
  /** The player who was tapped, and the list in which he stood. */
  readonly focusedPlayer: string
  readonly players: readonly ProfiledPlayer[]
  readonly fromAnalytics: Partial<ViewTrackingData>
  readonly compareDisabled?: boolean
  /** Opened from the draft room. */
  readonly draft?: boolean
  /** Without it the team can't add, claim, trade or drop from here. */
  readonly shouldHaveTeamAction?: boolean
}

/** Opens a player's profile, with the others of his list beside it. */
export const openPlayerProfile = (
  route: PlayerProfileRoute,
  open: (name: string, params: object) => void = debouncedNavigate,
) =>
  open(NAVIGATORS.PLAYER_PROFILE_CAROUSEL, {
    screen: SCREENS.PLAYER_PROFILE_CAROUSEL.KEY,
    params: route,
  })
