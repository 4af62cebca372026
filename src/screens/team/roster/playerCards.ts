import type { getCarouselPlayers } from '@/domain/player/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { ViewTrackingData } from '@/tracking/trackingData'

// What the cards of the team's players and of the free agents below them have in common.

/** Of the stories that a player's picture plays. */
export const playerCardAd = (categoryId: string) => ({
  categoryId,
  iuSection: 'video/myteam/roster',
  title: 'roster',
})

/** Opens a player's profile, with those of his list beside it. */
export const openProfile = (
  focusedPlayer: string,
  players: ReturnType<typeof getCarouselPlayers>,
  fromAnalytics: ViewTrackingData,
) =>
  debouncedNavigate(NAVIGATORS.PLAYER_PROFILE_CAROUSEL, {
    screen: SCREENS.PLAYER_PROFILE_CAROUSEL.KEY,
    params: { focusedPlayer, fromAnalytics, players },
  })
