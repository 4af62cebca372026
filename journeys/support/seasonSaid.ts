/*
 * Builds the same summary of a league's week twice: `shownSeason` takes it from the store through
 * the views of the app's screens, `heldSeason` from the server's leagues. The shown side comes
 * first, since `heldSeason` needs its `owners` to know which top players to look up. Both round
 * points to hundredths, sort the losers and fill a team's row in the same order, so that equal
 * seasons give equal objects.
 */
import { hasWeekGamesCompleted, hasWeekPassed } from '@/domain/game/selectors'
import { getMatchupPoints } from '@/screens/gameCenter/cards/scoreboardPoints'
import { createScoreboardView } from '@/screens/gameCenter/scoreboard/scoreboardView'
import { getHome } from '@/screens/home/getHome'
import { createStandingsView } from '@/screens/league/standingsView'
import { createTeamRosterView } from '@/screens/team/teamRosterView'
import type { RootState } from '@/store/types'
import type { OpenLeague } from './openLeague'

/**
 * Teams and players are keys here, so the order in which either side lists them doesn't matter.
 * Only `losers` is a list, which is why both sides sort it.
 */
interface Season {
  readonly week: number
  /** The user's rank on the league's card on home. */
  readonly ownRank: number | undefined
  /** Team → results, rank and final place. */
  readonly table: Readonly<Record<string, readonly unknown[]>>
  /** Team → points of the week. */
  readonly points: Readonly<Record<string, number>>
  /** Losers of finished matchups. */
  readonly losers: readonly string[]
  /** Player → slot on the user's roster, including the bench. */
  readonly lineup: Readonly<Record<string, string>>
  /** Top player → team. */
  readonly owners: Readonly<Record<string, string>>
}

/**
 * Sums of fractions can differ in their last digits: 0.1 + 0.2 gives 0.30000000000000004, which
 * becomes 30 / 100 = 0.3 here.
 */
const hundredths = (points: number) => Math.round(points * 100) / 100

/** The season as the app's screens show it. */
export const shownSeason = (state: RootState): Season => {
  const { gameState } = state
  const { selectedId, teamRosterPlayers } = createTeamRosterView()(state, {})
  const { matchups, topPlayers } = createScoreboardView()(state)
  const { table } = createStandingsView()(state)
  const { leagueId, season, week } = selectedId
  // The second check gets no week, so it counts only if the week on the screen is the current one.
  const isOver =
    hasWeekPassed({ gameState, week }) ||
    (gameState.vuzazad?.currentWeek === week && hasWeekGamesCompleted({ gameState }))
  const sides = matchups.flatMap(({ awayTeam, awayTeamStats, homeTeam, homeTeamStats }) => {
    const { away, home } = getMatchupPoints({ awayTeamStats, homeTeamStats, projected: false })
    // A side without a team gets an empty id and is filtered out, so a matchup with one team gives
    // one side.
    return [
      { ...away, stats: awayTeamStats, teamId: awayTeam.teamId ?? '' },
      { ...home, stats: homeTeamStats, teamId: homeTeam.teamId ?? '' },
    ].filter(({ teamId }) => teamId)
  })
  const places = Object.values(teamRosterPlayers).flat()
  return {
    week,
    ownRank: getHome(state).cards.leagues.find((card) => card.leagueId === leagueId)?.rank,
    table: Object.fromEntries(
      Object.values(table.teams).map(({ id, stats }) => {
        // A team without results for the season gets a row of five undefined values instead of an
        // error.
        const { losses, place, rank, ties, wins } = stats.season[season] ?? {}
        return [id, [wins, losses, ties, rank, place]]
      }),
    ),
    points: Object.fromEntries(
      sides.map(({ stats, teamId }) => [teamId, hundredths(stats.points.actual)]),
    ),
    losers: isOver ? sides.flatMap(({ lost, teamId }) => (lost ? [teamId] : [])).sort() : [],
    lineup: Object.fromEntries(
      places.flatMap(({ rosterSlot: { slot } }) =>
        slot.playerId ? [[slot.playerId, slot.rosterSlotId]] : [],
      ),
    ),
    owners: Object.fromEntries(
      topPlayers.flatMap(({ slots }) =>
        slots.flatMap(({ best }) => (best ? [[best.player.playerId, best.teamName]] : [])),
      ),
    ),
  }
}

/** The season as the server has it. */
export const heldSeason = (
  { leagues, realLeague }: OpenLeague,
  { leagueId, owners, userId }: Pick<Season, 'owners'> & Record<'leagueId' | 'userId', string>,
): Season => {
  const { calendar, phase } = leagues.league(leagueId)
  // Keeps the week within the league's calendar. If that runs from week 1 to 17, the real week 18
  // gives 17, and week 0 gives 1.
  const week = Math.min(Math.max(realLeague.currentWeek(), calendar.startWeek), calendar.endWeek)
  const own = leagues.teamOf(leagueId, userId)
  const standings = leagues.standings(leagueId)
  const ownStanding = standings.find(({ teamId }) => teamId === own?.id)
  const matchups = leagues.matchups(leagueId, week)
  // Rounds after adding up. `losers` passes all weeks of a matchup, `points` only the current one.
  const pointsOf = (teamId: string, weeks: readonly number[]) =>
    hundredths(weeks.reduce((sum, one) => sum + leagues.points(leagueId, teamId, one), 0))
  const losers = matchups
    .filter(
      ({ awayTeamId, weeks }) =>
        awayTeamId && weeks.every((one) => realLeague.week(one).isCompleted),
    )
    .flatMap(({ awayTeamId, homeTeamId, weeks }) => {
      // Both totals are already rounded, so 101.004 against 101.001 is a lead of 0: a tie, which
      // has no loser.
      const lead = pointsOf(awayTeamId, weeks) - pointsOf(homeTeamId, weeks)
      return lead === 0 ? [] : [lead > 0 ? homeTeamId : awayTeamId]
    })
  // Null for a player without a team lets the caller fall back to the name that the app shows.
  const ownerOf = (playerId: string) => {
    const teamId = leagues.ownerOf(leagueId, playerId)
    return teamId ? leagues.team(leagueId, teamId).name : null
  }
  return {
    week,
    ownRank: phase === 'finished' ? ownStanding?.place : ownStanding?.rank,
    table: Object.fromEntries(
      standings.map(({ losses, place, rank, teamId, ties, wins }) => [
        teamId,
        [wins, losses, ties, rank, place],
      ]),
    ),
    points: Object.fromEntries(
      matchups
        .flatMap(({ awayTeamId, homeTeamId }) => [awayTeamId, homeTeamId])
        .filter((teamId) => teamId)
        .map((teamId) => [teamId, pointsOf(teamId, [week])]),
    ),
    losers: losers.sort(),
    lineup: own?.rosters[week] ?? {},
    owners: Object.fromEntries(
      // The app's text for players without a team isn't checked.
      Object.entries(owners).map(([playerId, name]) => [playerId, ownerOf(playerId) ?? name]),
    ),
  }
}
