import type { DraftState, LiveDraftMove } from './types'

type Outcome = 'late' | 'made' | 'open'

const offerOutcome = (state: DraftState, { amount = 0, playerId }: LiveDraftMove): Outcome => {
  const { nominatedPlayerId, picks, players, teamId, teams } = state
  if (nominatedPlayerId === playerId) {
    return (teams[teamId]?.currentOffer ?? 0) >= amount ? 'made' : 'open'
  }
  // At a higher price, it makes no difference whether the offer arrived.
  const sale = picks[players[playerId]?.pickId ?? '']
  return (sale?.salary ?? 0) >= amount ? 'made' : 'late'
}

/**
 * What has become of the user's move, as far as the draft shows it. An open one can still be made,
 * since it is still the same turn, or the same player is still up for bids.
 */
export const getOutcome = (state: DraftState, move: LiveDraftMove): Outcome => {
  if (!state.isPastTold) return 'open'
  if (move.kind === 'offer') return offerOutcome(state, move)
  const isSameTurn = state.currentPickId === move.pickId
  const chosen =
    state.picks[move.pickId ?? '']?.playerId ?? (isSameTurn ? state.nominatedPlayerId : undefined)
  if (chosen) return chosen === move.playerId ? 'made' : 'late'
  return isSameTurn ? 'open' : 'late'
}
