/*
 * Opens a player's profile with a carousel built from the list of candidates he was found in.
 */
import { getCarouselPlayers, getPlayer } from '@/domain/player/selectors'
import { debouncedPush } from '@/navigation/navigationFunctions'
import { openPlayerProfile, type PlayerProfileRoute } from '@/navigation/openPlayerProfile'
import type { AppThunk } from '@/store/types'
import { type CandidateSearch, getCandidates } from './candidates'
import { getCompareSources } from './compareSources'

type OfProfile = Pick<PlayerProfileRoute, 'focusedPlayer' | 'fromAnalytics'>

/** Shows the profile of somebody who could be compared, with the others of his list beside it. */
export const openCandidate =
  (profile: OfProfile, search: CandidateSearch): AppThunk =>
  (_dispatch, getState) => {
    // The list is rebuilt from the store when the thunk runs, so `search` must be the one that the
    // visible list was made with.
    const sources = getCompareSources(getState())
    // `flatMap` drops the section titles and keeps the players in list order.
    const players = getCandidates(sources, search)
      .flatMap(({ data }) => data)
      .map(({ playerId }) => ({ player: getPlayer({ ...sources, playerId }), playerId }))
    openPlayerProfile(
      { ...profile, compareDisabled: true, players: getCarouselPlayers({ players }) },
      debouncedPush,
    )
  }
