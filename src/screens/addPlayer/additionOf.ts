import { textParams } from '@/navigation/textParams'

/** Who is to be added, where the user began, and what is settled already. */
export const additionOf = textParams('dropPlayerId', 'fromScreen', 'playerId', 'waiverBid')

export type AdditionRoute = ReturnType<typeof additionOf>
