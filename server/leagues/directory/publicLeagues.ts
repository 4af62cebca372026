/*
 * Produces rows of public leagues for the coming days, up to nine a day. A row stands for one
 * draft time and one kind of league; when its current league's time is up, another with the same
 * draft time follows.
 */
import { MINUTE } from '@/util/durations'
import { range } from '@/util/values'
import { remember } from '../../season/collections'
import { createRandom } from '../../season/random'
import { liveTimesOn } from '../drafts/draftTimes'
import { dayOf } from '../newYorkTime'
import { PUBLIC_SETTINGS } from '../settings/settings'
import type { Row } from './rows'

const DAYS_AHEAD = 8

/** Draft times per day for each kind of league. */
const TIMES = [
  { count: 5, draftFormat: 'standard', winnersLeague: '0' },
  { count: 3, draftFormat: 'auction', winnersLeague: '0' },
  { count: 1, draftFormat: 'standard', winnersLeague: '1' },
] as const

/** Public leagues, which have no commissioner. Users choose them by their draft time. */
export const createPublicRows = (seed: number, beganAt: number) => {
  // Remembered by day, so repeated reads of the directory reuse the rows.
  const rowsOn = remember((day: string): readonly Row[] => {
    const random = createRandom(seed, 'public', day)
    return TIMES.flatMap(({ count, ...kind }) =>
      random
        .shuffle(liveTimesOn(day))
        .slice(0, count)
        .sort()
        .map((time) => {
          const duration = random.integer(60, 300) * MINUTE
          // Kinds are shuffled separately and can share a draft time, so the id needs the kind as
          // well.
          return {
            id: `public ${time} ${kind.draftFormat} ${kind.winnersLeague}`,
            startedAt: beganAt - Math.round(random.next() * duration),
            duration,
            publish: ({ leagueId }) => ({
              type: 'public',
              name: `Public League ${leagueId}`,
              settings: { ...PUBLIC_SETTINGS, ...kind },
              draftAt: Date.parse(time),
            }),
          }
        }),
    )
  })
  // Starts with tomorrow, so a league is gone from the list before the day of its draft.
  return (now: number) => range(1, DAYS_AHEAD).flatMap((days) => rowsOn(dayOf(now, days)))
}
