/*
 * Gathers from the draft state what the auction toolbar needs: whom to show, and the facts by
 * which `offers.ts` allows or refuses an offer.
 */
import { getOpenPositions, hasPlaceFor } from '@/domain/draft/places'
import { getNumPicksRemaining, getPreviousPick } from '@/domain/draft/selectors'
import type { RootState } from '@/store/types'
import { getAverageSalary } from '../auction/averageSalary'
import { getTeamWithHighestOffer } from './offers'

/** For `draftView`: the nominated player, and the state of the auction. */
export const createSaleView =
  () =>
  ({ draftState }: RootState) => {
    const {
      info,
      isLineLost,
      move,
      nominatedPlayerId,
      offerInputValue = '',
      players,
      teamId,
      teams,
    } = draftState
    // Undefined until somebody offers, which gives a `currentOffer` of 0.
    const highest = getTeamWithHighestOffer(teams)
    // Until the next nomination, the last sold player stays in view.
    const sold = nominatedPlayerId ? undefined : getPreviousPick({ draftState })
    // A nomination takes precedence. It also leaves `sold` and thus `salary` undefined, by which
    // the toolbar tells a running sale from a finished one.
    const player = players[nominatedPlayerId || sold?.playerId || '']
    return {
      averageSalary: getAverageSalary(player, info?.projectedStatSeason ?? ''),
      currentOffer: highest?.currentOffer ?? 0,
      canBuy: !isLineLost && !move && hasPlaceFor(getOpenPositions(draftState), player),
      isUserCurrentOffer: highest?.teamId === teamId,
      maxOfferAllowed: teams[teamId]?.maxOfferAllowed ?? 0,
      numPicksRemaining: getNumPicksRemaining({ draftState }),
      player,
      salary: sold?.salary,
      typed: offerInputValue,
      waitingOnNomination: !nominatedPlayerId,
    }
  }
