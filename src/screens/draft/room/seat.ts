import { getDraftAuthToken } from '@/domain/draft/selectors'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'

export interface Room {
  readonly leagueId: string
  readonly mockDraft: boolean
  /** The user's team in a mock draft. In a league, the team is found by the user's id. */
  readonly teamId: string
}

/** The user's team and the data for the login; `undefined` without a team. */
export const seatOf = ({ draftState, userState }: RootState, { mockDraft, teamId }: Room) => {
  const userId = getUserId(userState)
  const own = Object.values(draftState.teams).find(
    ({ coManagerUserId, managerUserId }) =>
      userId !== '' && [coManagerUserId, managerUserId].includes(userId),
  )
  const team = mockDraft ? teamId : own?.teamId
  return team
    ? {
        draftAuthToken: getDraftAuthToken(draftState) ?? '',
        season: draftState.info?.projectedStatSeason ?? '',
        teamId: team,
        userId: mockDraft ? team : userId,
      }
    : undefined
}
