/*
 * Produces 230 endless rows of made-up leagues with commissioners. A row sets only its duration
 * and phase here. `publishedLeagues.ts` works out which opening is current and calls `publish`
 * with that opening's own `Random`, so the same seed and number give the same league.
 */
import { HOUR } from '@/util/durations'
import { range } from '@/util/values'
import { createRandom, uuidOf } from '../../season/random'
import { autoDraftTime, liveTimesOn } from '../drafts/draftTimes'
import { dayOf } from '../newYorkTime'
import { leagueNames, NOTES } from './leagueNames'
import { drawRules } from './leagueRules'
import type { Opening, Row } from './rows'

const ROWS = 230

const draftTimeOf = (draftType: unknown, { closesAt, random }: Opening) => {
  if (draftType === 'offline') return null
  // The draft falls one to eight days after the league leaves the directory.
  const day = dayOf(closesAt, random.integer(1, 8))
  return draftType === 'auto' ? autoDraftTime(day) : Date.parse(random.pick(liveTimesOn(day)))
}

/** Leagues whose commissioners look for managers in the directory. */
export const fanRows = (seed: number, beganAt: number): Row[] => {
  let names: readonly string[] | undefined

  /** Each row has its own names, so that no two leagues have the same name at the same time. */
  const nameOf = (place: number, number: number) => {
    names ??= leagueNames(seed)
    // With 1327 names, each row gets 5: row 3 takes entries 3, 233, 463, 693 and 923, then 3
    // again. Fewer than 230 names would leave every name empty.
    const namesOfRow = Math.floor(names.length / ROWS)
    return names[place + ROWS * (number % namesOfRow)] ?? ''
  }

  return range(0, ROWS - 1).map((place): Row => {
    const random = createRandom(seed, 'fan row', place)
    const duration = random.integer(8, 60) * HOUR
    return {
      id: `fan ${place}`,
      startedAt: beganAt - Math.round(random.next() * duration),
      duration,
      publish: (opening) => {
        // These draws share one `Random` with the arrival times drawn afterwards, so adding or
        // reordering a draw changes those too.
        const publishType = opening.random.chance(0.35) ? 'private' : 'open'
        const { settings, ...rules } = drawRules(opening.random)
        const publishNote = opening.random.pick(NOTES[publishType])
        return {
          ...rules,
          name: nameOf(place, opening.number),
          ownerUserId: opening.firstUserId,
          managerUserIds: [opening.firstUserId],
          password: uuidOf(`password ${opening.leagueId}`).slice(0, 8),
          settings: { ...settings, publishNote, publishType },
          draftAt: draftTimeOf(settings.draftType, opening),
        }
      },
    }
  })
}
