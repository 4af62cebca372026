/*
 * Builds the data of one table row from the loaded state. `getPlayerData` finds the player and the
 * period of the filters, gathers lines of statistics from several sources, merges them into one
 * record and picks the figures of the table's columns from it. It also decides which action the
 * row offers. These functions keep no state, so a row follows from the sources, the filters and
 * the player's id alone.
 */
import { isLeaguePreDraft } from '@/domain/league/roles'
import { getPlayerCardProps } from '@/domain/player/cards'
import {
  getPlayer,
  getPlayerTeamId,
  getPlayerVuzazadTeamAction,
  getWaiverEnd,
} from '@/domain/player/selectors'
import type { PeriodStatistics, StatLine, VuzazadPlayer } from '@/domain/player/types'
import { getHeldLine } from '@/domain/playerStats/heldLines'
import { calculateAndFormatPoints } from '@/domain/points/points'
import { isPlayerLocked } from '@/domain/roster/lock'
import { figureOf } from '@/domain/stats/figureOf'
import { isClaimTooLate } from '@/domain/waiver/claimWeek'
import { getStatColumns } from './playerColumns'
import { getPeriod, type Period, type PlayerSearchFilters } from './playerFilters'
import type { SearchSources } from './searchSources'

type Time = Pick<Period, 'season' | 'week'>

/**
 * With season "2025" and week "7" this reads `week['2025']['7']`, and without a week
 * `season['2025']`. A missing level gives undefined, which the merge with `Object.assign` skips.
 */
const lineOf = (statistics: PeriodStatistics | undefined, { season, week }: Time) =>
  week ? statistics?.week?.[season]?.[week] : statistics?.season?.[season]

type PlayerCard = ReturnType<typeof getPlayerCardProps>

/**
 * The points that the opponent allows players of this position, in the week or in the whole season.
 * Earlier seasons have no such data.
 */
const againstOpponent = (card: PlayerCard, { season, week }: Time, present: string): StatLine => {
  // The empty record adds nothing to the merge. With the filter "season-2024" while 2025 is
  // selected, the row therefore gets no figures about the opponent from here.
  if (card.empty || season !== present) return {}
  const { opponent } = card.advanced
  return week
    ? {
        rankAgainstPosition: opponent.weekRankAgainstPosition,
        vuzazadPointsAllowed: opponent.weekVuzazadPointsAllowed,
      }
    : {
        rankAgainstPosition: opponent.rankAgainstPosition,
        vuzazadPointsAllowed: opponent.vuzazadPointsAllowed,
      }
}

/** Adds the points to statistics that lack them, such as those that were loaded with a roster. */
const withPoints = (line: StatLine, scoringConfig: SearchSources['scoringConfig']): StatLine =>
  line.pts === undefined && Object.keys(line).length > 0
    ? { ...line, pts: calculateAndFormatPoints({ scoringConfig, stats: line }) }
    : line

/** A player's statistics from all sources. Items further down override those above them. */
const getLines = (
  { playerStatsState, scoringConfig }: SearchSources,
  player: VuzazadPlayer,
  statsType: string,
  period: Period,
) => {
  // The trends table takes its points from the projections too, which is why `playerRequest` also
  // asks for them when the type is "researchStats".
  const source = statsType === 'stats' ? 'stats' : 'projectedStats'
  const { season, severalWeeks } = period
  // A period of several weeks has its own record on the player and no week, so `lineOf` reads its
  // entry for the season. For other periods, the player's own line comes second and overrides the
  // held one.
  const figures = severalWeeks
    ? [lineOf(player[severalWeeks], period)]
    : [
        getHeldLine(playerStatsState[source], { ...period, playerId: player.playerId }),
        lineOf(player[source], period),
      ]
  // Points are added after the figures are merged, so that they are calculated from the complete
  // line and only if neither source has them. If there are no figures at all, the line stays empty
  // instead of showing calculated points.
  return [
    withPoints(Object.assign({}, ...figures), scoringConfig),
    lineOf(player.advanced, period),
    lineOf(player.ranks, period),
    lineOf(player.researchStats, period),
    // Adds and drops are only counted by season.
    lineOf(player.researchStats, { season, week: undefined }),
  ]
}

/** A player's row in the table, with the action that the user's team can take. */
export const getPlayerData = (
  sources: SearchSources,
  filters: PlayerSearchFilters,
  playerId: string,
) => {
  const { claimedIds, id, league, leagueSettings, playerState } = sources
  const { leagueId } = id
  const player = getPlayer({ playerId, playerState })
  const period = getPeriod(filters, id)
  // A filter such as "week-5" gives 5. "season-2024" names no week, so the selected week is used.
  const week = Number(period.week ?? id.week)
  // The card is built for the week of the filters, so this `id` must come after the spread
  // sources, which hold the selected one. The action below uses the selected week instead, because
  // what the user can do now doesn't depend on the statistics shown.
  const playerProps = getPlayerCardProps({ ...sources, id: { ...id, week }, playerId, week })
  const lines = player ? getLines(sources, player, filters.statsType, period) : []
  // The opponent's figures come first, so a line with the same key overrides them. An unknown
  // player has no lines, but still gets a row.
  const figures: StatLine = Object.assign(
    {},
    againstOpponent(playerProps, period, id.season),
    ...lines,
  )
  // Every column of the table gets an entry, and figures that no column shows are left out.
  const statIds = getStatColumns(filters).flatMap(({ list }) => list)
  const isExpected = filters.statsType === 'projectedStats'
  return {
    isClaimed: claimedIds.includes(playerId),
    leagueId,
    playerId,
    playerProps,
    playerTeamId: getPlayerTeamId({ ...id, player }),
    stats: Object.fromEntries(
      statIds.map((statId) => [statId, figureOf(figures, statId, isExpected)]),
    ),
    vuzazadTeamAction: isLeaguePreDraft({ league })
      ? 'WATCH'
      : getPlayerVuzazadTeamAction({
          ...id,
          isClaimTooLate: isClaimTooLate({
            ...sources,
            ...id,
            waiverEndDate: getWaiverEnd({ leagueId, player }),
          }),
          isLocked: isPlayerLocked({ ...sources, ...id, playerId }),
          league,
          leagueSettings,
          player,
        }),
  }
}
