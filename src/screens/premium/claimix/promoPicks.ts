/*
 * Chooses the players for the promo card from the suggestions and the store. Each suggestion is
 * looked up for the current week, and those with a way to add or claim the player are kept until
 * the card is full.
 */
import { getLeagueSettings } from '@/domain/league/selectors'
import { getPlayerClaimType } from '@/domain/player/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { isBeforeSeason } from '@/domain/trade/tradingStop'
import { keptView } from '@/store/keptView'
import { sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { getSuggestedPlayer } from './suggestedPlayer'
import type { ClaimixEntry } from './suggestions'

type Entries = readonly ClaimixEntry[]
const slicesOf = sliceReader('leagueState', 'playerState', 'qorState')

type Slices = ReturnType<typeof slicesOf>

export const MOST_PICKS = 2

/**
 * Walks the entries in their given order. If the first is already on the team and the second is
 * unknown to the app, the third and fourth become the picks.
 */
const shapePicks = (id: SelectedId, entries: Entries, { leagueState, ...slices }: Slices) => {
  const inLeague = { leagueId: id.leagueId, leagueState }
  const claimType = getPlayerClaimType(inLeague)
  const picks = []
  for (const { deltaStarterPts, id: personId } of entries) {
    const found = getSuggestedPlayer(personId, { ...slices, claimType, id }, id.week)
    // The action is missing for the team's own players, and `found` for unknown ones; neither uses
    // up a place.
    if (found?.vuzazadTeamAction) picks.push({ ...found, value: deltaStarterPts })
    if (picks.length === MOST_PICKS) break
  }
  return { id, isBeforeDraft: isBeforeSeason(getLeagueSettings(inLeague) ?? {}), picks }
}

/** The best suggested players who aren't on the team yet. */
export const createPromoPicks = () => {
  // Created once for each selector, so separate selectors don't share what `update` keeps.
  const update = keptView(shapePicks)
  return (state: RootState, entries: Entries) =>
    update(getSelectedId(state), entries, slicesOf(state))
}
