/*
 * Looks up the picks of one team in one league.
 */
import type { DraftPicksState, LeagueDraftPick } from './draftPicksSlice'

/**
 * Shared, so that repeated calls without picks return the same reference.
 */
const NO_PICKS: readonly LeagueDraftPick[] = []

export const getTeamDraftPicks = ({
  draftPicksState,
  leagueId,
  teamId,
}: {
  readonly draftPicksState: Pick<DraftPicksState, 'leagues'>
  readonly leagueId: string
  readonly teamId: string
}) => draftPicksState.leagues?.[leagueId]?.draftPicks[teamId] ?? NO_PICKS
