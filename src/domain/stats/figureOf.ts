import type { StatLine } from '@/domain/player/types'
import { amount, UNREADABLE, wholeNumber } from '@/util/conversions'

const POINTS_ALLOWED_PER_GAME = '54'
const YARDS_ALLOWED_PER_GAME = '62'

/** Of the figures that come with fractions; what is counted is whole. */
const DECIMALS: Readonly<Record<string, number>> = {
  [POINTS_ALLOWED_PER_GAME]: 2,
  [YARDS_ALLOWED_PER_GAME]: 2,
  averageDraftPosition: 2,
  averagePts: 2,
  percentRostered: 1,
  percentRosteredChange: 1,
  percentStarted: 1,
  percentStartedChange: 1,
  projectedPts: 2,
  pts: 2,
  receptionPercentage: 1,
  rushingYardsPerAttempt: 1,
  vuzazadPointsAllowed: 2,
  vuzazadPtsAgainst: 2,
}

/** Of counts that are expected. */
const EXPECTED_DECIMALS = 2

const isCount = (key: string) => /^\d+$/.test(key)

/**
 * A figure as it is shown: the number or numeric text that was sent, if there was one, with as many
 * decimals as the others of its column.
 */
export const figureOf = (
  line: StatLine | null | undefined,
  key: string,
  isExpected = false,
): number | string | undefined => {
  const sent = amount(line?.[key]) ?? undefined
  if (sent === UNREADABLE || sent === '' || sent === undefined) return undefined
  const decimals = isExpected && isCount(key) ? EXPECTED_DECIMALS : DECIMALS[key]
  const value = decimals === undefined ? Number.NaN : wholeNumber(sent)
  return Number.isFinite(value) ? value.toFixed(decimals) : sent
}
