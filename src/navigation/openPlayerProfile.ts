import type { Jump } from './jumps'
import { debouncedNavigate } from './navigationFunctions'
import type { Handed } from './params'
import { NAVIGATORS, SCREENS } from './screens'

export type PlayerProfileRoute = Handed<(typeof SCREENS.PLAYER_PROFILE_CAROUSEL)['params']>

/** A player in the carousel, with a name to show until the profile has loaded. */
export type ProfiledPlayer = PlayerProfileRoute['players'][number]

/** Opens a player's profile in a carousel with the other players of the list. */
export const openPlayerProfile = (route: PlayerProfileRoute, open: Jump = debouncedNavigate) =>
  open(NAVIGATORS.PLAYER_PROFILE_CAROUSEL, {
    screen: SCREENS.PLAYER_PROFILE_CAROUSEL.KEY,
    params: route,
  })
