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
 * The clocks of a time zone, such as "America/New_York". What they show is a date to be read in
 * UTC: when it is noon there, `getUTCHours()` is 12.
 */
export const zoneClock = (timeZone: string) => {
  const format = formatOf(timeZone)

  /** Minutes by which a time zone is ahead of UTC at a moment: -300 in New York's winter. */
  const offset = (moment: Date): number => {
    const parts = new Map(format.formatToParts(moment).map(({ type, value }) => [type, value]))
    const part = (type: Intl.DateTimeFormatPartTypes) => Number(parts.get(type))
    const shown = Date.UTC(
      part('year'),
      part('month') - 1,
      part('day'),
      part('hour'),
      part('minute'),
    )
    return shown / MINUTE - Math.floor(moment.getTime() / MINUTE)
  }

  /** What the clocks show at a moment. */
  const read = (moment: Date): Date => new Date(moment.getTime() + offset(moment) * MINUTE)

  /** When the clocks show this. */
  const momentOf = (shown: Date): Date => {
    const time = shown.getTime()
    const ifOffsetOf = (day: number) => new Date(time - offset(new Date(day)) * MINUTE)
    const byOldTime = ifOffsetOf(time - DAY)
    const byNewTime = ifOffsetOf(time + DAY)
    // An hour that comes twice means the first one; one that is left out counts by the old time.
    const isRight = (moment: Date) => read(moment).getTime() === time
    return isRight(byOldTime) || !isRight(byNewTime) ? byOldTime : byNewTime
  }

  return { momentOf, offset, read }
}
