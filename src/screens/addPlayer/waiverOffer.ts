import { integer } from '@/util/conversions'

/** The rest of a team's budget, as the server sends it; can be unknown. */
type Budget = number | string | null | undefined

const WHOLE_NUMBER = /^\d+$/

/** If the budget is unknown, there is no upper limit here, and the server decides. */
export const isValidOffer = (offer: string, budget: Budget) =>
  WHOLE_NUMBER.test(offer) && Number(offer) <= (integer(budget) ?? Number.POSITIVE_INFINITY)

/** The offer for a percentage of the budget. */
export const getShareOfBudget = (budget: Budget, percent: number) => {
  const amount = integer(budget)
  return amount === undefined ? undefined : String(Math.round((amount * percent) / 100))
}
