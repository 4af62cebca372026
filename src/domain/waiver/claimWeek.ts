import { addDays } from 'date-fns/addDays'
import type { LeagueSettings } from '@/domain/league/types'
import { getCurrentWeekQorGames } from '@/domain/qor/selectors'
import type { QorState } from '@/domain/qor/types'
import { parseDayOrMoment } from '@/util/dateOptions'
import { timeOf } from '@/util/dates'

interface Claim {
  readonly qorState: Pick<QorState, 'qorGames' | 'qorSchedule'>
  readonly season: string
  readonly waiverEndDate: string
  /** The league's current week. */
  readonly week: number
}

/** When claims for the player are decided: a day after `waiverEndDate`. */
export const getDecisionTime = (waiverEndDate: string): number => {
  const dayBefore = parseDayOrMoment(waiverEndDate)
  return dayBefore ? addDays(dayBefore, 1).getTime() : Number.NaN
}

/** The player's first week on the team: the next week if the claim is decided after the games. */
export const getClaimWeek = ({ waiverEndDate, ...inWeek }: Claim): number => {
  const kickoffs = getCurrentWeekQorGames(inWeek).flatMap(({ gameDateAndTime }) => {
    const kickoff = timeOf(gameDateAndTime)
    return Number.isNaN(kickoff) ? [] : kickoff
  })
  const isAfterGames = kickoffs.length > 0 && getDecisionTime(waiverEndDate) > Math.max(...kickoffs)
  return isAfterGames ? inWeek.week + 1 : inWeek.week
}

interface PossibleClaim extends Omit<Claim, 'waiverEndDate'> {
  readonly leagueSettings: Pick<LeagueSettings, 'endWeek'> | null | undefined
  readonly waiverEndDate: string | null | undefined
}

/** Whether the league's season ends before a claim for the player is decided. */
export const isClaimTooLate = ({ leagueSettings, waiverEndDate, ...inWeek }: PossibleClaim) => {
  if (!leagueSettings || !waiverEndDate || inWeek.week < leagueSettings.endWeek) return false
  return getClaimWeek({ ...inWeek, waiverEndDate }) > inWeek.week
}

export const CLAIM_TOO_LATE = 'This league’s season ends before this player leaves waivers.'
