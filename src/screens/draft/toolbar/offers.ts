import type { DraftTeams, LiveDraftTeam } from '@/domain/draft/types'

/** What decides which offers the user can make for the nominated player. */
export interface Sale {
  /** The highest offer; 0 if there is none. */
  readonly currentOffer: number
  /**
   * Whether the draft room is connected, no other offer is under way, and the user's roster has a
   * place for the player.
   */
  readonly canBuy: boolean
  readonly isUserCurrentOffer: boolean
  /** The most that the user's team can offer; 0 while it is unknown. */
  readonly maxOfferAllowed: number
  readonly numPicksRemaining: number
  readonly waitingOnNomination: boolean
}

/** If several teams offer the same, the first in `teams` counts. */
export const getTeamWithHighestOffer = (teams: DraftTeams) =>
  Object.values(teams).reduce<LiveDraftTeam | undefined>(
    (highest, team) => ((team.currentOffer ?? 0) > (highest?.currentOffer ?? 0) ? team : highest),
    undefined,
  )

const isClosedToOffers = (sale: Sale) =>
  sale.numPicksRemaining <= 0 || !sale.canBuy || sale.isUserCurrentOffer || sale.waitingOnNomination

/** The typed amount, or 1 dollar more than the highest offer if the field is empty. */
export const getOfferAmount = (typed: string, { currentOffer }: Sale) =>
  typed ? Number(typed) : currentOffer + 1

interface Typing {
  readonly isEnteringOffer: boolean
  readonly typed: string
}

export const canOffer = (sale: Sale, { isEnteringOffer, typed }: Typing) => {
  if (isClosedToOffers(sale) || (isEnteringOffer && !typed)) return false
  const { currentOffer, maxOfferAllowed } = sale
  const amount = getOfferAmount(typed, sale)
  return (!currentOffer || amount > currentOffer) && (!maxOfferAllowed || amount <= maxOfferAllowed)
}

/** Dollars that a button adds to the highest offer. Only tablets show these buttons. */
export const QUICK_RAISES = [5, 10, 20] as const

/** After the first offer, a quick raise must stay below the team's limit. */
export const canRaise = (sale: Sale, raise: number) => {
  const { currentOffer, maxOfferAllowed } = sale
  const isKnown = currentOffer && maxOfferAllowed
  return !isClosedToOffers(sale) && (!isKnown || currentOffer + raise < maxOfferAllowed)
}
