/*
 * Turns presses in a player's profile into navigation, mostly with a tracking call before it.
 * Claims and offers go through `openAddition`, while comparing, trading and opening a post use the
 * debounced navigation. Closing the profiles and opening a post send no tracking from here.
 */
import { Analytics } from '@/config/analytics/Analytics'
import { leagueSite, setting } from '@/config/environment/hosts'
import { NavigationService } from '@/navigation/NavigationService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { openAddition } from '../premium/openAddition'
import type { LiveStream } from './profileTabProps'

// What the buttons of a player's profile do.

const { action } = trackingValues

export const closeProfiles = () => NavigationService.goBack(NAVIGATORS.PLAYER_PROFILE_CAROUSEL)

/**
 * Both kinds of addition pass this key along, so they name the same screen as their origin.
 */
const fromScreen = SCREENS.PLAYER_PROFILE_CAROUSEL.KEY

export const claimPlayer = (playerId: string) => {
  Analytics.shared.trackAction(action.playerProfileAdd)
  openAddition('CLAIM', { fromScreen, playerId })
}

export const offerForPlayer = (playerId: string) => {
  Analytics.shared.trackAction(action.playerProfileClaimBudget)
  openAddition('CLAIM_BUDGET', { fromScreen, playerId })
}

export const comparePlayer = (playerId: string, fromAnalytics: Partial<ViewTrackingData>) => {
  Analytics.shared.trackAction(action.comparePlayers)
  debouncedNavigate(SCREENS.COMPARE_PLAYERS.KEY, { fromAnalytics, playerId })
}

/**
 * The player goes in as a list with one id, and `teamId` has to be the team on the other side of
 * the trade, not the user's own.
 */
export const tradeForPlayer = (playerId: string, teamId: string) => {
  Analytics.shared.trackAction(action.playerProfileTrade)
  debouncedNavigate(NAVIGATORS.PROPOSE_TRADE, {
    screen: SCREENS.PROPOSE_TRADE.KEY,
    params: { tradeePlayerIds: [playerId], tradeeTeamId: teamId },
  })
}

/**
 * `leagueSite` is the fallback for the setting. A post with the id 42 gets an address ending in
 * "/i/web/status/42".
 */
const POSTS = `${setting('SOCIAL_SITE', leagueSite)}/i/web/status`

/** Returns the handler for a press on the post. */
export const openPost = (postId: string) => () =>
  debouncedNavigate(SCREENS.WEB_VIEW.KEY, {
    TITLE: '',
    URI: `${POSTS}/${encodeURIComponent(postId)}`,
  })

export const watchLive = ({ streamId, streamType }: LiveStream) => {
  // Every stream type other than "brivio" is tracked as the general live action.
  Analytics.shared.trackAction(
    streamType === 'brivio' ? action.watchBrivioPlayerProfileCTA : action.watchLivePlayerProfileCTA,
  )
  // The profiles close before the stream opens, so it doesn't open on top of them.
  closeProfiles()
  NavigationService.navigate(NAVIGATORS.WATCH, {
    screen: SCREENS.WATCH.KEY,
    params: { deeplinkSelectedStream: streamId },
  })
}
