/*
 * Writes one letter for each league whose managers can choose keepers after the final, addressed
 * to all of them together. It is worked out from the league's state at each call, and its id
 * depends on the league alone, so repeated calls give the same letter.
 */
import { WEEK } from '@/util/durations'
import type { Leagues } from '../leagues/contract'
import { keeperCount, mostKeepers } from '../leagues/keepers'
import type { League } from '../leagues/types'
import type { Season } from '../season/types'
import type { Letter } from './letters'
import { KEEPERS_LINK } from './sitePages'

// The day ends last in Hawaii.
const lastDay = new Intl.DateTimeFormat('en-US', {
  ...{ day: 'numeric', month: 'long', weekday: 'long' },
  timeZone: 'Pacific/Honolulu',
})

/** After the final, a league that keeps players asks its managers to choose them. */
export const keeperLettersOf = (season: Season, leagues: Leagues): Letter[] => {
  // A week after the last week's start, the final is over. A lock at or before that moment leaves
  // no time to choose, while a lock of Infinity is later than any date.
  const canChoose = ({ calendar, id, phase }: League) =>
    phase === 'finished' &&
    leagues.keepers.locksAt(id) > season.week(calendar.endWeek).startsAt + WEEK

  return leagues.all
    .filter((league) => mostKeepers(league) > 0 && canChoose(league))
    .map((league) => {
      const { id, name } = league
      // The lock is the first moment at which it's too late, so a millisecond is taken off to name
      // the last open day: a lock at midnight as March 6 begins in Hawaii gives March 5. Infinity
      // is handled first because it can't be formatted as a date.
      const end = leagues.keepers.locksAt(id)
      return {
        id: `keepers-${id}`,
        from: 'QOR Razedod',
        to: `everyone in ${name}`,
        subject: `Whom will you keep in ${name}?`,
        paragraphs: [
          'Hi everyone,',
          `Our season is over, and you can keep ${keeperCount(league)} for the next one.`,
          end === Infinity
            ? 'You can choose them until the next draft.'
            : `The last day to choose them is ${lastDay.format(end - 1)}.`,
        ],
        links: [KEEPERS_LINK],
      }
    })
}
