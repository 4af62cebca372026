import { DAY, MINUTE } from './durations'
import { memoize } from './memoize'

// Creating a formatter takes longer than using it.
const formatOf = memoize(
  (timeZone: string) =>
    new Intl.DateTimeFormat('en-US', {
      day: 'numeric',
      hour: 'numeric',
      hourCycle: 'h23',
      minute: 'numeric',
      month: 'numeric',
      timeZone,
      year: 'numeric',
    }),
)

/**
 * Converts between moments and the local time of a zone such as "America/New_York". Local times are
 * dates to be read in UTC: at noon in New York, `getUTCHours()` is 12.
 */
export const zoneClock = (timeZone: string) => {
  const format = formatOf(timeZone)

  /** Minutes that the zone is ahead of UTC at a moment: -300 in New York in winter. */
  const offset = (moment: Date): number => {
    const parts = new Map(format.formatToParts(moment).map(({ type, value }) => [type, value]))
    const part = (type: Intl.DateTimeFormatPartTypes) => Number(parts.get(type))
    const shown = Date.UTC(
      part('year'),
      part('month') - 1,
      part('day'),
      // Some script engines write midnight as 24:00.
      part('hour') % 24,
      part('minute'),
    )
    return shown / MINUTE - Math.floor(moment.getTime() / MINUTE)
  }

  /** Moment → local time. */
  const read = (moment: Date): Date => new Date(moment.getTime() + offset(moment) * MINUTE)

  /** Local time → moment. */
  const momentOf = (shown: Date): Date => {
    const time = shown.getTime()
    const ifOffsetOf = (day: number) => new Date(time - offset(new Date(day)) * MINUTE)
    const byOldTime = ifOffsetOf(time - DAY)
    const byNewTime = ifOffsetOf(time + DAY)
    // When the clocks change, a repeated hour means the first one, and a skipped hour is read with
    // the offset before the change.
    const isRight = (moment: Date) => read(moment).getTime() === time
    return isRight(byOldTime) || !isRight(byNewTime) ? byOldTime : byNewTime
  }

  return { momentOf, offset, read }
}
