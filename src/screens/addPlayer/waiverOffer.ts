import { integer } from '@/util/conversions'

/** What a team can still offer, as the league sent it; it may not be known. */
type Budget = number | string | null | undefined

const WHOLE_NUMBER = /^\d+$/

/** Without a known budget the league alone judges how much is too much. */
export const isValidOffer = (offer: string, budget: Budget) =>
  WHOLE_NUMBER.test(offer) && Number(offer) <= (integer(budget) ?? Number.POSITIVE_INFINITY)

/** The offer that takes so many percent of the budget. */
export const getShareOfBudget = (budget: Budget, percent: number) => {
  const amount = integer(budget)
  return amount === undefined ? undefined : String(Math.round((amount * percent) / 100))
}
