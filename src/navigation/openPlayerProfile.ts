import type { Jump } from './jumps'
import { debouncedNavigate } from './navigationFunctions'
import type { Handed } from './params'
import { NAVIGATORS, SCREENS } from './screens'

export type PlayerProfileRoute = Handed<(typeof SCREENS.PLAYER_PROFILE_CAROUSEL)['params']>

/** One card of the profiles; the names stand on it until the player is loaded. */
export type ProfiledPlayer = PlayerProfileRoute['players'][number]

/** Opens a player's profile, with the others of his list beside it. */
export const openPlayerProfile = (route: PlayerProfileRoute, open: Jump = debouncedNavigate) =>
  open(NAVIGATORS.PLAYER_PROFILE_CAROUSEL, {
    screen: SCREENS.PLAYER_PROFILE_CAROUSEL.KEY,
    params: route,
  })
