import { getPicksAway, isSalaryCapDraft } from '@/domain/draft/selectors'
import type { DraftState } from '@/domain/draft/types'
import { canTakePlayer } from '@/screens/draft/players/playerMoves'

/** What is written below the button that drafts a player: what it does, or how long that takes. */
export const getDraftButtonText = (draftState: DraftState) => {
  if (canTakePlayer(draftState)) {
    return isSalaryCapDraft(draftState) ? 'NOMINATE PLAYER' : 'DRAFT PLAYER'
  }
  const away = getPicksAway({ draftState, teamId: draftState.teamId })
  return away ? `YOU ARE ${away} PICK${away === 1 ? '' : 'S'} AWAY` : ''
}
