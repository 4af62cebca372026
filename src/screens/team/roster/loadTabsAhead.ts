/*
 * Fills the store step by step: each request waits for the one before it, so the feed, the trades
 * and the players don't compete with each other.
 */
import { getLeagueFeed } from '@/api/vuzazad/actions/feed'
import { getLeagueAcceptedTrades, getTeamProposedTrades } from '@/api/vuzazad/actions/trades'
import { FEED_TYPES } from '@/domain/feed/feedTypes'
import { getFeedLeague } from '@/domain/feed/selectors'
import type { SelectedId } from '@/domain/selected/selectors'
import { loadFirstPlayers } from '@/screens/players/leagueLoads'
import type { AppThunk } from '@/store/types'

/** Loads the feed, the trades and the players in advance, unless the store has them. */
export const loadTabsAhead =
  ({ leagueId, teamId }: SelectedId): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!getFeedLeague({ ...getState(), leagueId })?.feedItems) {
      await dispatch(getLeagueFeed({ feedType: FEED_TYPES.ALL.value, leagueId }, { quietly: true }))
    }
    // A league without an entry gives an empty object, so both lists count as missing.
    const { acceptedTrades, proposedTrades } = getState().tradeState.leagues?.[leagueId] ?? {}
    // One missing list is enough to load both. An empty list is truthy and counts as loaded.
    if (!acceptedTrades || !proposedTrades) {
      await dispatch(getTeamProposedTrades({ leagueId, teamId }, { quietly: true }))
      await dispatch(getLeagueAcceptedTrades({ leagueId }, { quietly: true }))
    }
    await dispatch(loadFirstPlayers())
  }
