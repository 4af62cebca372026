import type { MockDraftLeague } from '@/domain/draft/types'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'

/** The user's own team in the league. */
export const findCurrentTeam = (league: MockDraftLeague | undefined, userId: string) =>
  userId ? league?.teams.find(({ managerUserId }) => managerUserId === userId) : undefined

/** Leagues with fewer open places may be full before the user joins, so they aren't offered. */
const PLACES_TO_OFFER = 2

/** The mock drafts of a format: the user's own, if any, and those with enough open places. */
export const getSectionData = (
  leagues: readonly MockDraftLeague[],
  format: string,
  userId: string,
) => {
  const ofFormat = leagues.filter(({ draftFormat }) => draftFormat === format)
  const own = ofFormat.filter((league) => findCurrentTeam(league, userId))
  const available = ofFormat.filter(
    (league) => !own.includes(league) && league.maxTeams - league.numTeams >= PLACES_TO_OFFER,
  )
  return [
    ...(own.length ? [{ leagues: own, title: 'Your mock drafts' }] : []),
    { leagues: available, title: 'Available mock drafts' },
  ]
}

export const openMockDraft = (leagueId: string, teamId: string) =>
  NavigationService.navigate(NAVIGATORS.DRAFT_CLIENT, { leagueId, mockDraft: true, teamId })
