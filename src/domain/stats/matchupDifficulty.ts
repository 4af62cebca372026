import { decimal } from '@/util/conversions'

export type MatchupDifficulty = 'difficult' | 'neutral' | 'favorable'

/** Opponents ranked 1 to 10 allow few points, those from 23 on many. */
const DIFFICULT_UP_TO = 10
const FAVORABLE_FROM = 23

/** How hard it is to score against an opponent with this rank. */
export const matchupDifficulty = (rank: number | string | null | undefined): MatchupDifficulty => {
  const place = decimal(rank)
  if (place === undefined) return 'neutral'
  if (place <= DIFFICULT_UP_TO) return 'difficult'
  return place >= FAVORABLE_FROM ? 'favorable' : 'neutral'
}
