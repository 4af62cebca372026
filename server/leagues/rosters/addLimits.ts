/*
 * Refuses a further add once a team has reached its league's limit for the week or the season,
 * counting the adds in the feed.
 */
import { LeagueRuleError } from '../LeagueRuleError'
import type { League, LeagueTeam } from '../types'

const LIMITS = [
  { setting: 'maxPlayerAddsWeek', period: 'week', isOfWeek: true },
  { setting: 'maxPlayerAddsSeason', period: 'season', isOfWeek: false },
] as const

/** Players won with a waiver claim count as adds, too. */
export const refuseFurtherAdds = ({ feed, settings }: League, team: LeagueTeam, week: number) => {
  const adds = feed.filter(({ addPlayerId, teamId }) => addPlayerId && teamId === team.id)
  for (const { isOfWeek, period, setting } of LIMITS) {
    const limit = settings[setting]
    const made = isOfWeek ? adds.filter((item) => item.week === week) : adds
    // A missing setting means no limit. With a limit of 3, two adds pass and three throw.
    if (!limit || made.length < Number(limit)) continue
    throw new LeagueRuleError(
      setting,
      `You’ve reached your add limit for this ${period} (${limit}).`,
    )
  }
}
