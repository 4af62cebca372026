import { LeagueRuleError } from '../leagues/LeagueRuleError'
import { type Offer, objection } from './auction'
import { currentTurn, type DraftState } from './draftState'
import type { Candidate } from './market'
import { placeFor } from './picks'

// Checks whether a user's move is allowed now. If it isn't, these functions throw the reason.

const checkRunning = ({ countdown }: DraftState) => {
  if (countdown.isPaused()) throw new LeagueRuleError('paused', 'The draft is paused.')
}

const checkPlace = ({ picks, plan }: DraftState, teamId: string, { player }: Candidate) => {
  if (placeFor(plan, picks, teamId, player)) return
  const message = `Your roster has no room for another ${player.position}.`
  throw new LeagueRuleError('noPlace', message)
}

export const availablePlayer = ({ picks, plan }: DraftState, playerId: string): Candidate => {
  const candidate = plan.candidate(playerId)
  if (candidate && !picks.some((pick) => pick.playerId === playerId)) return candidate
  throw new LeagueRuleError('playerTaken', 'This player isn’t available anymore.')
}

// A device that loses the connection doesn't know whether its last move has arrived. It sends the
// move again, and both can arrive.

/** Whether the player was picked or nominated in this turn already. */
export const isRepeated = (draft: DraftState, playerId: string, number: number) =>
  draft.picks.some((pick) => pick.playerId === playerId && pick.number === number) ||
  (draft.nomination?.candidate.player.id === playerId && currentTurn(draft)?.number === number)

export const isRepeatedOffer = (
  { nomination }: DraftState,
  { amount, teamId }: Offer,
  playerId: string,
) => nomination?.candidate.player.id === playerId && nomination.offers.get(teamId) === amount

/**
 * The player whom the team wants to pick or nominate. `number` is the turn for which the team chose
 * them; 0 if the device doesn't say it.
 */
export const chosenPlayer = (
  draft: DraftState,
  teamId: string,
  playerId: string,
  number: number,
): Candidate => {
  checkRunning(draft)
  const turn = currentTurn(draft)
  if (draft.nomination || turn?.teamId !== teamId || (number && turn.number !== number)) {
    throw new LeagueRuleError('notYourTurn', 'It’s not your turn anymore.')
  }
  const candidate = availablePlayer(draft, playerId)
  checkPlace(draft, teamId, candidate)
  return candidate
}

/** `playerId`: the player for whom the offer was made. It can arrive after that player's sale. */
export const checkOffer = (draft: DraftState, offer: Offer, playerId?: string) => {
  const { nomination, picks, plan } = draft
  checkRunning(draft)
  if (playerId && playerId !== nomination?.candidate.player.id) {
    throw new LeagueRuleError('offerTooLate', 'Your offer came too late, so it didn’t count.')
  }
  if (!nomination) {
    throw new LeagueRuleError('nobodyNominated', 'There’s no player to bid on right now.')
  }
  checkPlace(draft, offer.teamId, nomination.candidate)
  const reason = objection(plan, picks, nomination, offer)
  if (reason) throw new LeagueRuleError('offer', reason)
}
