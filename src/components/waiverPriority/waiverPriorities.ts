/*
 * Turns the held league data into one row per team, sorted by waiver priority, for the components
 * that show the order. Each team's stats are looked up for the chosen season, and the choice to
 * show ties is made once for the whole league, so that all records have the same form.
 */
import { getTeamManagerNames } from '@/domain/league/names'
import { getLeague, getLeagueSettings, type HeldLeagues } from '@/domain/league/selectors'
import type { TeamSeasonStats, VuzazadTeam } from '@/domain/league/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { integer } from '@/util/conversions'
import { memoize } from '@/util/memoize'

interface InLeague extends Pick<SelectedId, 'leagueId' | 'season' | 'userId'> {
  readonly leagueState: HeldLeagues
}

/**
 * Any field can be missing, since a team without stats for the season gets an empty object.
 */
type Standing = Partial<TeamSeasonStats>

/** Such as "3-1", or "3-1-0" with ties. */
const recordOf = ({ losses, ties, wins }: Standing, showTies: boolean) =>
  [wins, losses, ...(showTies ? [ties] : [])].map((games) => games || 0).join('-')

/**
 * The count can be text. '0' is truthy, so it is converted before the comparison.
 */
const hasTied = ({ ties }: Standing) => Number(ties || 0) > 0

/** A team without a priority comes last. */
const placeOf = ({ waiverPriority }: Standing) => integer(waiverPriority) ?? Number.MAX_SAFE_INTEGER

/** The league's teams in waiver order. */
export const getWaiverPriorities = memoize(
  ({ leagueId, leagueState, season, userId }: InLeague) => {
    const standingOf = (team: VuzazadTeam): Standing => team.stats.season[season] ?? {}
    const teams = Object.values(getLeague({ leagueId, leagueState })?.teams ?? {})
    // Only an explicit false rules ties out. Missing settings count as allowing them.
    const allowsTies = getLeagueSettings({ leagueId, leagueState })?.isWeeklyTiesAllowed !== false
    const showTies = allowsTies && teams.some((team) => hasTied(standingOf(team)))
    // Teams without a priority share the same huge number, so their difference is 0 and they keep
    // their order. With `Infinity` the difference would be `NaN`.
    return teams
      .map((team) => {
        const { users } = leagueState
        const standing = standingOf(team)
        const manager = getTeamManagerNames({ loginUserId: userId, team, users })
        return {
          id: team.id,
          imageUrl: team.imageUrl,
          isManager: manager.isManager,
          managerName: manager.managerNames,
          name: team.name ?? '',
          record: recordOf(standing, showTies),
          waiverBudgetRemaining: standing.waiverBudgetRemaining,
          waiverPriority: standing.waiverPriority,
        }
      })
      .sort((one, other) => placeOf(one) - placeOf(other))
  },
)

/**
 * Derived from the function, so a field added to the rows reaches the components' types too.
 */
export type TeamWithPriority = ReturnType<typeof getWaiverPriorities>[number]
