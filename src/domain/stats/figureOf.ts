import type { StatLine } from '@/domain/player/types'
import { amount, UNREADABLE, wholeNumber } from '@/util/conversions'
import { columnOf } from './columns'

/** Decimals of counts in projections. */
const EXPECTED_DECIMALS = 2

const isCount = (key: string) => /^\d+$/.test(key)

/** A figure to show, with its column's `decimals`, if any. Projected counts have two decimals. */
export const figureOf = (
  line: StatLine | null | undefined,
  key: string,
  isExpected = false,
): number | string | undefined => {
  const sent = amount(line?.[key]) ?? undefined
  if (sent === UNREADABLE || sent === '' || sent === undefined) return undefined
  const decimals = isExpected && isCount(key) ? EXPECTED_DECIMALS : columnOf(key).decimals
  const value = decimals === undefined ? Number.NaN : wholeNumber(sent)
  return Number.isFinite(value) ? value.toFixed(decimals) : sent
}
