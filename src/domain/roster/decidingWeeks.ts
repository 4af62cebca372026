import { range } from '@/util/values'
import { isReserveSlotId } from './slots'
import { getWeekRoster, type TeamWeek } from './weekRosters'

type InStore = Pick<Parameters<typeof getWeekRoster>[0], 'teamRosterState'>

interface Span {
  /** The week in which the move takes effect. */
  readonly firstWeek: number
  readonly lastWeek: number
}

/**
 * The weeks to check for room on the team: the first, the one after the current week (when trades
 * accepted earlier change the roster) and the last. If a player is in the reserve in one of them,
 * all weeks are checked, since the player can return from the reserve in any week.
 */
export const getDecidingWeeks = (
  { week, ...team }: InStore & TeamWeek,
  { firstWeek, lastWeek }: Span,
): number[] => {
  const ends = [firstWeek, week + 1, lastWeek]
  const usesReserve = ends.some((end) =>
    getWeekRoster({ ...team, week: end }).some(
      ({ playerId, rosterSlotId }) => playerId && isReserveSlotId(rosterSlotId),
    ),
  )
  return range(firstWeek, lastWeek).filter((later) => usesReserve || ends.includes(later))
}
