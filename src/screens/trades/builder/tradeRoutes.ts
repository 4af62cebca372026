import { textOrEmpty, textsOrNone } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

// What each step of the builder hands on to the next. The trader is the user's team, the tradee the
// one that is asked.

export const partnerOf = (params: unknown) => ({
  tradeeTeamId: textOrEmpty(recordAt(params).tradeeTeamId),
})

/** The players of both sides, in the order in which they were chosen. */
export const exchangeOf = (params: unknown) => {
  const { tradeePlayerIds, traderPlayerIds } = recordAt(params)
  return {
    ...partnerOf(params),
    tradeePlayerIds: textsOrNone(tradeePlayerIds),
    traderPlayerIds: textsOrNone(traderPlayerIds),
  }
}

/** The same with those whom the trader drops to make room. */
export const tradeOf = (params: unknown) => ({
  ...exchangeOf(params),
  traderDropPlayerIds: textsOrNone(recordAt(params).traderDropPlayerIds),
})

export type Partner = ReturnType<typeof partnerOf>
export type Exchange = ReturnType<typeof exchangeOf>
export type Trade = ReturnType<typeof tradeOf>
