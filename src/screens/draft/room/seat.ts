import { getUserId } from '@/auth/userSelectors'
import { getDraftAuthToken } from '@/domain/draft/selectors'
import type { RootState } from '@/store/types'

export interface Room {
  readonly leagueId: string
  readonly mockDraft: boolean
  /** The user's, where the draft is a practice; in a league he has but one. */
  readonly teamId: string
}

/** As whom the user sits in the room; without a team there is no place for him. */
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
