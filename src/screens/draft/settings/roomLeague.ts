import { getLeague } from '@/domain/league/selectors'
import type { RootState } from '@/store/types'

/** The drafting league, which can differ from the selected one; null for a mock draft. */
export const roomLeague = ({ draftState, leagueState }: RootState) =>
  draftState.mockDraft ? null : getLeague({ leagueId: draftState.leagueId, leagueState })
