import { getLeague } from '@/domain/league/selectors'
import type { RootState } from '@/store/types'

/** The league that drafts in the room, whichever one the rest of the app shows. */
export const roomLeague = ({ draftState, leagueState }: RootState) =>
  draftState.mockDraft ? null : getLeague({ leagueId: draftState.leagueId, leagueState })
