import { integer } from '@/util/conversions'

/** What is left of a team's budget, as the server sends it. */
type Budget = number | string | null | undefined

/** For `useTypedText`. */
export const offerField = (leagueId: string, playerId: string) =>
  `waiverOffer.${leagueId}.${playerId}`

const WHOLE_NUMBER = /^\d+$/

/** If the budget is unknown, any whole number is valid here, and the server decides. */
export const isValidOffer = (offer: string, budget: Budget) =>
  WHOLE_NUMBER.test(offer) && Number(offer) <= (integer(budget) ?? Number.POSITIVE_INFINITY)

export const getShareOfBudget = (budget: Budget, percent: number) => {
  const amount = integer(budget)
  return amount === undefined ? undefined : String(Math.round((amount * percent) / 100))
}
