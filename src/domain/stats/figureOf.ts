import type { StatLine } from '@/domain/player/types'
import { amount, UNREADABLE } from '@/util/conversions'

/** A figure as it is shown: the number or numeric text that was sent, if there was one. */
export const figureOf = (
  line: StatLine | null | undefined,
  key: string,
): number | string | undefined => {
  const sent = amount(line?.[key])
  return sent === UNREADABLE || sent === '' ? undefined : (sent ?? undefined)
}
