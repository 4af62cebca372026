/*
 * Applies the replies about finding, joining, creating and deleting leagues to the slice. Creating
 * builds on joining: `takeNewAutopick` calls `takeNewLeague`, which calls `takeJoinedLeague`, and
 * each step adds to the state of the one before.
 */
import { orElse, text } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'
import {
  reduceLeagueDirectory,
  reduceLeagueDirectoryDraftDates,
  reduceLeagueDirectorySearchResults,
} from './directory'
import { mergeIn, renewBuster } from './leagueUpdates'
import { reduceJoinLeague, reduceUserAutopicks, reduceUserLeagues } from './replies'
import type { LeagueState } from './types'

// How finding, joining, creating and deleting leagues changes the slice. `sliceReducer` sets the
// status.

export const takeJoinedLeague = (state: LeagueState, reply: unknown): LeagueState => ({
  ...mergeIn(state, reduceUserLeagues(reply)),
  joinedLeagueId: reduceJoinLeague(reply),
})

export const takeNewLeague = (state: LeagueState, reply: unknown) =>
  renewBuster(takeJoinedLeague(state, reply))

/**
 * `takeNewLeague` has already set `joinedLeagueId` from the reply's league id. The autopick's id
 * must come after the spread to replace it, and is "" if the reply has none.
 */
export const takeNewAutopick = (state: LeagueState, reply: unknown): LeagueState => ({
  ...takeNewLeague(state, reply),
  joinedLeagueId: orElse(text, '')(valueAt(reply, 'results', 'data', 'autopickId')),
})

export const takeAutopicks = (
  state: LeagueState,
  { autopicksResponse }: { readonly autopicksResponse: unknown },
) => mergeIn(state, { autopicks: reduceUserAutopicks(autopicksResponse) })

/**
 * Removes just the entry in `leagues`. The user's `leagueIds` and the league's join URL stay in
 * the slice.
 */
export const removeLeague = (
  state: LeagueState,
  { leagueId }: { readonly leagueId: string },
): LeagueState => {
  if (!state.leagues?.[leagueId]) return state
  const { [leagueId]: _deleted, ...leagues } = state.leagues
  return { ...state, leagues }
}

export const takeJoinLeagueUrl = (
  state: LeagueState,
  { leagueId, url }: { readonly leagueId: string; readonly url: string },
): LeagueState => ({ ...state, joinLeagueUrls: { ...state.joinLeagueUrls, [leagueId]: url } })

export const takeDirectory = (state: LeagueState, reply: unknown): LeagueState => {
  const results = reduceLeagueDirectorySearchResults(reply)
  // A search without an offset, or with offset 0, starts a new list. With offset 20, say, the
  // results are added after the held ones, without a check for duplicates.
  const isNextPage = (results.searchParams.offset ?? 0) > 0
  const held = (isNextPage && state.joinableLeagues) || []
  return { ...state, ...results, joinableLeagues: [...held, ...reduceLeagueDirectory(reply)] }
}

export const takeDraftDates = (state: LeagueState, reply: unknown): LeagueState => ({
  ...state,
  joinableLeagueDraftDates: reduceLeagueDirectoryDraftDates(reply),
})
