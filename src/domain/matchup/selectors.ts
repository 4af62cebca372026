/*
 * Looks up held matchups by league and week, and then by team.
 */
import type { MatchupState, VuzazadMatchup } from './types'

interface InStore {
  readonly matchupState: Pick<MatchupState, 'teamMatchups'>
}

/**
 * One shared list, so repeated lookups of a week that hasn't loaded return the same reference.
 */
const NONE: readonly VuzazadMatchup[] = []

export const getLeagueWeekMatchups = ({
  leagueId,
  matchupState,
  week,
}: InStore & {
  readonly leagueId: string
  readonly week: number
}): readonly VuzazadMatchup[] => matchupState.teamMatchups?.[leagueId]?.[week] ?? NONE

/**
 * A missing id is returned as it is. The season is compared here because the store's keys hold
 * only league and week.
 */
export const getTeamWeekMatchup = ({
  id,
  matchupState,
}: InStore & { readonly id: VuzazadMatchup['id'] | null | undefined }) =>
  id &&
  getLeagueWeekMatchups({ ...id, matchupState }).find(
    (matchup) =>
      matchup.id.leagueId === id.leagueId &&
      matchup.id.season === id.season &&
      matchup.id.week === id.week &&
      [matchup.awayTeamId, matchup.homeTeamId].includes(id.teamId),
  )
