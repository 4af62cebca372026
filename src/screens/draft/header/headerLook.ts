import { COLORS } from '@/components/theme/colors'
import { getIsOnClock } from '@/domain/draft/selectors'
import type { DraftState } from '@/domain/draft/types'
import { draftActions } from '@/store/actionTypes/draft'

const LOOKS = {
  othersTurn: { body: COLORS.CERULEAN, line: COLORS.BRIGHT_TURQUOISE },
  ownTurn: { body: COLORS.JADE, line: COLORS.SPRING_GREEN },
  timeLow: { body: COLORS.TRINIDAD, line: COLORS.VERMILION },
} as const

/** The header's colours show the user's turn, and when little time is left for it. */
export const headerLook = (draftState: DraftState) => {
  if (!getIsOnClock(draftState)) return LOOKS.othersTurn
  return draftState.status === draftActions.PICK_TIME_LOW ? LOOKS.timeLow : LOOKS.ownTurn
}
