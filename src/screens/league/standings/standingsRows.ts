/*
 * Joins the divisions, teams, users and season phase of a league into rows that are ready to show.
 * `shapeStandings` first collects the team ids, then looks at the stats of the whole table to
 * decide on ties and rank changes, because those choices must be the same for each row. It then
 * builds one row per id and groups the rows into sections. The row order within a section is the
 * order of the collected ids; sorting by a column happens elsewhere.
 */
import { playoffBracket } from '@/domain/constants'
import { getLeagueTeamImageUrl, getTeamManagerNames } from '@/domain/league/names'
import { getSeasonStats } from '@/domain/league/seasonStats'
import type { LeagueUsers, Teams, VuzazadLeague } from '@/domain/league/types'
import { groupBy } from '@/util/values'
import { divisionTitle } from '../divisionTitle'

export interface StandingsLeague {
  readonly divisions: NonNullable<VuzazadLeague['divisions']>
  readonly teams: Teams
  readonly users: LeagueUsers
  readonly loginUserId: string
}

/** The state of the season, and the parts that the table shows. */
export interface StandingsPhase {
  /** Shows the places after the playoffs, not the ranks. */
  readonly final: boolean
  readonly hasPlayoffs?: boolean | undefined
  readonly isFirstWeekCompleted: boolean
  readonly isInSeason: boolean
  readonly isOffseason: boolean
  readonly isPlayoffs: boolean
  readonly isPreseason: boolean
  readonly showBudget?: boolean | undefined
  readonly showDivisions?: boolean | undefined
}

type Source = StandingsLeague & StandingsPhase

/**
 * The index is the place. Index 0 stands for no place, and places after the third fall back to an
 * empty text in `rowOf`.
 */
const TROPHIES = ['', 'first', 'second', 'third']

/**
 * All teams of the divisions, then managed teams without a division. Other teams in the store are
 * left out, since the league may have removed them.
 */
const getTeamIds = ({ divisions, teams }: StandingsLeague) => {
  const inDivisions = Object.values(divisions).flatMap(({ teamIds }) => teamIds)
  const managed = Object.values(teams).filter(({ managerUserId }) => managerUserId)
  // The set keeps the first occurrence of an id, so a managed team that a division also lists
  // stays at its place in the division.
  return [...new Set([...inDivisions, ...managed.map(({ id }) => id)])]
}

/** The badge of a team's rank. Without a badge, the rank isn't shown. */
const getBadges = (
  { place, playoffBracketType, playoffSeed, rank }: ReturnType<typeof getSeasonStats>,
  { hasPlayoffs, isFirstWeekCompleted, isInSeason, isOffseason }: StandingsPhase,
) => {
  const showFirstRankBadge = isOffseason && place === 1
  // The bracket type alone isn't enough: a team without a seed, or with seed 0, doesn't count as
  // playing for the title.
  const isForTitle = Boolean(playoffSeed) && playoffBracketType === playoffBracket.championship
  // Before the first results, after the season and in leagues without playoffs, no team can be
  // out, whatever its bracket.
  const isInTheRunning = !isFirstWeekCompleted || isOffseason || !hasPlayoffs || isForTitle
  return {
    showFirstRankBadge,
    showPlayoffsRankBadge: !showFirstRankBadge && isInTheRunning,
    showOutRankBadge: !showFirstRankBadge && !isInTheRunning && isInSeason && Boolean(rank),
  }
}

/**
 * A missing value becomes an empty text, but 0 stays "0".
 */
const textOf = (value: number | string | null | undefined) => String(value ?? '')

const rowOf = (teamId: string, showTies: boolean, source: Source) => {
  const { loginUserId, teams, users } = source
  // A division may list an id that `teams` lacks. The row is still built, with an empty name and
  // default values.
  const team = teams[teamId]
  const stats = getSeasonStats(team)
  const { losses, place = 0, rank = 0, rankChange = 0, ties, wins } = stats
  return {
    ...getBadges(stats, source),
    ...getTeamManagerNames({ loginUserId, team, users }),
    budget: textOf(stats.waiverBudgetRemaining),
    divisionId: team?.divisionId || '1',
    id: teamId,
    name: team?.name ?? '',
    place,
    ptsAgainst: textOf(stats.ptsAgainst),
    ptsFor: textOf(stats.pts),
    rank,
    rankChange,
    record: [wins, losses, ...(showTies ? [ties] : [])].map((count) => count || 0).join('-'),
    streak: textOf(stats.streak),
    teamLogoUrl: getLeagueTeamImageUrl(team),
    transactionAddCount: textOf(stats.transactionAddCount),
    transactionTradeCount: textOf(stats.transactionTradeCount),
    trophyIcon: TROPHIES[place] ?? '',
    waiverPriority: textOf(stats.waiverPriority),
  }
}

export type StandingsRow = ReturnType<typeof rowOf>

/** Shapes the league's teams for the table, in one section or one for each division. */
export const shapeStandings = (source: Source) => {
  const { divisions, final, showBudget = false, showDivisions = false, teams } = source
  const teamIds = getTeamIds(source)
  const standings = teamIds.map((teamId) => getSeasonStats(teams[teamId]))
  // One team with a tie is enough: 6-1 then reads 6-1-0 in the same table.
  const showTies = standings.some(({ ties }) => Number(ties ?? 0) > 0)
  const isSplit = showDivisions && Object.keys(divisions).length > 1
  const showRankChange = !isSplit && !final && standings.some(({ rankChange }) => rankChange)

  const rows = teamIds.map((teamId) => rowOf(teamId, showTies, source))
  // Sections follow the division id of the team itself, not the list that named the team. `rowOf`
  // puts teams without one in division 1.
  const groups = isSplit ? groupBy(rows, ({ divisionId }) => divisionId) : new Map([['1', rows]])
  return {
    isSplit,
    look: { showBudget, showRankChange, showTies },
    sections: [...groups]
      .sort(([one], [other]) => Number(one) - Number(other))
      .map(([divisionId, data]) => ({
        data,
        sectionTitle: isSplit ? divisionTitle(divisionId, divisions[divisionId]?.name) : '',
      })),
  }
}

export type Standings = ReturnType<typeof shapeStandings>
