import { makePlayerOffer } from '@/api/draft/commands'
import { setOfferInputValue } from '@/domain/draft/draftRoomActions'
import type { AppThunk } from '@/store/types'

/** What was typed goes with the offer, and stays when the offer couldn't leave. */
export const offerPlayer =
  (amount: number): AppThunk =>
  (dispatch) => {
    if (dispatch(makePlayerOffer(amount))) dispatch(setOfferInputValue(''))
  }
