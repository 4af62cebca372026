import type { DraftTeams, LiveDraftTeam } from '@/domain/draft/types'

/** How the sale of a player stands for the user. */
export interface Sale {
  /** The highest one; 0 before anybody has offered. */
  readonly currentOffer: number
  /** The draft hears the user, whose roster has a place left for the player. */
  readonly canBuy: boolean
  readonly isUserCurrentOffer: boolean
  /** Of the user's team; 0 while it isn't known. */
  readonly maxOfferAllowed: number
  readonly numPicksRemaining: number
  readonly waitingOnNomination: boolean
}

/** Of equal offers, that of the first team counts. */
export const getTeamWithHighestOffer = (teams: DraftTeams) =>
  Object.values(teams).reduce<LiveDraftTeam | undefined>(
    (highest, team) => ((team.currentOffer ?? 0) > (highest?.currentOffer ?? 0) ? team : highest),
    undefined,
  )

const isClosedToOffers = (sale: Sale) =>
  sale.numPicksRemaining <= 0 || !sale.canBuy || sale.isUserCurrentOffer || sale.waitingOnNomination

/** What the button offers: the amount typed, or one more than the highest offer. */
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

/** In one press, for those with room for more buttons. */
export const QUICK_RAISES = [5, 10, 20] as const

/** A quick raise stays below the most that the team may offer. */
export const canRaise = (sale: Sale, raise: number) => {
  const { currentOffer, maxOfferAllowed } = sale
  const isKnown = currentOffer && maxOfferAllowed
  return !isClosedToOffers(sale) && (!isKnown || currentOffer + raise < maxOfferAllowed)
}
