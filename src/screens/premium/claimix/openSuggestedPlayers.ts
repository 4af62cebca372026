/*
 * Turns the person ids of a tab into player ids and opens the profile screen with the whole list,
 * the player to focus and the tab's tracking value.
 */
import { getVuzazadPlayerId } from '@/domain/player/selectors'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import type { ClaimixTab } from './suggestedSections'

const { claimixBestAvailable, claimixLineup } = trackingValues.view

/** Opens a player's profile among those of everybody else on the tab. */
export const openSuggestedPlayers =
  (tab: ClaimixTab, focusedPlayer: string, personIds: readonly string[]): AppThunk<void> =>
  (_dispatch, getState) => {
    const { playerState } = getState()
    // Ids that the store can't resolve are dropped through the empty array.
    const playerIds = personIds.flatMap(
      (qorGlobalEntityId) => getVuzazadPlayerId({ playerState, qorGlobalEntityId }) ?? [],
    )
    // `focusedPlayer` is passed on unconverted, unlike the list. The Set removes repeated players
    // and keeps the first place of each: a, b, a becomes a, b.
    openPlayerProfile({
      focusedPlayer,
      fromAnalytics: tab === 'lineup' ? claimixLineup : claimixBestAvailable,
      players: [...new Set(playerIds)].map((playerId) => ({ playerId })),
    })
  }
