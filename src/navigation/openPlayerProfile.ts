import type { Jump } from './jumps'
import { debouncedNavigate } from './navigationFunctions'
import type { Handed } from './params'
import { NAVIGATORS, SCREENS } from './screens'

export type PlayerProfileRoute = Handed<(typeof SCREENS.PLAYER_PROFILE_CAROUSEL)['params']>

/** One card of the carousel. It shows these names until the player has loaded. */
export type ProfiledPlayer = PlayerProfileRoute['players'][number]

/** Opens a player's profile in a carousel with the other players of the list. */
export const openPlayerProfile = (route: PlayerProfileRoute, open: Jump = debouncedNavigate) =>
  open(NAVIGATORS.PLAYER_PROFILE_CAROUSEL, {
    screen: SCREENS.PLAYER_PROFILE_CAROUSEL.KEY,
    params: route,
  })
