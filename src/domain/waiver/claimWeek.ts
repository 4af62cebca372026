import { addDays } from 'date-fns/addDays'
import { getCurrentWeekQorGames } from '@/domain/qor/selectors'
import type { QorState } from '@/domain/qor/types'
import { parseDateWithNoTime } from '@/util/dateOptions'
import { parseDate } from '@/util/dates'

interface Claim {
  readonly qorState: Pick<QorState, 'qorGames' | 'qorSchedule'>
  readonly season: string
  readonly waiverEndDate: string
  /** The league's current week. */
  readonly week: number
}

/** The player's first week on the team: the next week if the claim is decided after the games. */
export const getClaimWeek = ({ waiverEndDate, ...inWeek }: Claim): number => {
  const lastDay = parseDateWithNoTime(waiverEndDate)
  const kickoffs = getCurrentWeekQorGames(inWeek).flatMap(
    ({ gameDateAndTime }) => parseDate(gameDateAndTime)?.getTime() ?? [],
  )
  const isAfterGames =
    lastDay && kickoffs.length > 0 && addDays(lastDay, 1).getTime() > Math.max(...kickoffs)
  return isAfterGames ? inWeek.week + 1 : inWeek.week
}
