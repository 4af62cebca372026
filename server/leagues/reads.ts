/*
 * Answers all questions about leagues without changing them. Ids come in and are looked up first,
 * so an unknown league or team ends in a rule error and the calculations get real objects. Most of
 * the work lies in other modules, which share one scorebook. Results that depend on time ask the
 * season for it on each call.
 */
import { highestFirst } from '../season/collections'
import type { Person, Player, Season } from '../season/types'
import { createClubFigures } from './clubFigures'
import type { LeagueReads } from './contract'
import type { Directory } from './directory/directory'
import { LeagueRuleError } from './LeagueRuleError'
import { manages } from './membership'
import { pointsIn } from './ranking'
import { reviewTeam } from './recaps'
import { createBackups } from './rosters/backups'
import { isLocked } from './rosters/locks'
import { lineupGain } from './rosters/optimizing'
import { fits, isStarterSlot, mayBeReserved, ROSTER_SLOTS } from './rosters/slots'
import type { Scorebook } from './scorebook'
import { settingsOf } from './settings/settings'
import { playoffsOf, projectPlayoffs, standingsOf } from './standings'
import { draftPicksOf } from './trades/draftPicks'
import { createTradeCoach } from './trades/tradeCoach'
import { hasLapsed, isPastTradeDeadline } from './trades/tradeRules'
import type { Trades } from './trades/trades'
import type { League, LeagueTeam, Matchup, RosterEntry } from './types'
import { createWaiverIdeas } from './waivers/waiverIdeas'
import type { Waivers } from './waivers/waivers'
import { createWinChances } from './winChances'

/**
 * The lists are read again on each call and not copied, so leagues that are added to the same
 * array later are found as well.
 */
interface LeagueBooks {
  readonly leagues: readonly League[]
  readonly people: readonly Person[]
  /** User id → ids of their leagues, in the order that they have chosen. */
  readonly orders: ReadonlyMap<string, readonly string[]>
  readonly trades: Pick<Trades, 'history' | 'of'>
  readonly waivers: Pick<Waivers, 'of'>
  /** Missing for past seasons. */
  readonly directory?: Pick<Directory, 'open' | 'person'>
}

/** Players without a team who fit the league's positions, the highest projection first. */
const freeAgentsOf = (
  league: League,
  players: readonly Player[],
  week: number,
  worth: (player: Player) => number,
): Player[] => {
  // A player counts as owned in the given week if he is on a roster in any slot, the bench
  // included.
  const owned = new Set(league.teams.flatMap((team) => Object.keys(team.rosters[week] ?? {})))
  // Limited to the starter slots that this league has, so a player whose position it doesn't use
  // isn't offered.
  const slots = Object.keys(league.slots).filter(isStarterSlot)
  return highestFirst(
    players.filter(
      (player) => !owned.has(player.id) && slots.some((slotId) => fits(player, slotId)),
    ),
    worth,
  )
}

export const createReads = (
  season: Season,
  scorebook: Scorebook,
  { directory, leagues, people, orders, trades, waivers }: LeagueBooks,
): LeagueReads => {
  const league = (leagueId: string): League => {
    // Leagues outside the list may still be in the directory, if there is one.
    const found = leagues.find(({ id }) => id === leagueId) ?? directory?.open(leagueId)
    if (!found) throw new LeagueRuleError('leagueId', 'We couldn’t find a league with this ID.')
    return found
  }
  const team = (leagueId: string, teamId: string): LeagueTeam => {
    const found = league(leagueId).teams.find(({ id }) => id === teamId)
    if (!found) throw new LeagueRuleError('teamNotFound', 'This team isn’t in the league.')
    return found
  }
  // Returns undefined if the user has no team there, but an unknown league still throws.
  const teamOf = (leagueId: string, userId: string) =>
    league(leagueId).teams.find((one) => manages(one, userId))
  const points = (leagueId: string, teamId: string, week: number) =>
    scorebook.team(league(leagueId), team(leagueId, teamId), week)

  // Lists the players in the order of `ROSTER_SLOTS`, not in the order they are stored in. A week
  // without a roster gives an empty list, and players that the season doesn't know are left out.
  const roster = (leagueId: string, teamId: string, week: number): RosterEntry[] => {
    const entries = Object.entries(team(leagueId, teamId).rosters[week] ?? {})
    return ROSTER_SLOTS.flatMap(({ id: slotId }) =>
      entries
        .filter(([, taken]) => taken === slotId)
        .flatMap(([playerId]): RosterEntry[] => {
          const player = season.player(playerId)
          if (!player) return []
          const isEditable = !isLocked(season, league(leagueId), player, week)
          return [{ slotId, playerId, isEditable, isReserveStatus: mayBeReserved(player) }]
        }),
    )
  }

  const matchups: LeagueReads['matchups'] = (leagueId, week, isForced = false) => {
    const one = league(leagueId)
    const { regularSeasonEndWeek } = one.calendar
    const playoffs = () => {
      // With a regular season that ends in week 15, a forced request in week 15 gets a projection.
      // From week 16 on it gets the real bracket, even if some pairs are still open.
      const isGuess = isForced && season.currentWeek() <= regularSeasonEndWeek
      return isGuess
        ? projectPlayoffs(season, one, pointsIn(scorebook, one))
        : playoffsOf(season, one, pointsIn(scorebook, one))?.matchups
    }
    const all = week > regularSeasonEndWeek ? playoffs() : one.matchups
    // An empty home team means that the pair isn't decided yet. A free week has its empty id on
    // the away side, so it stays in the list.
    const isKnown = ({ homeTeamId }: Matchup) => isForced || homeTeamId !== ''
    return all?.filter((matchup) => matchup.week === week && isKnown(matchup)) ?? []
  }

  const tradeCoach = createTradeCoach(season, scorebook, trades)
  // Needs `matchups`, and the waiver ideas need the win chances, so this order matters.
  const winChances = createWinChances(season, scorebook, matchups)
  const waiverIdeas = createWaiverIdeas({ season, scorebook, trades, winChances })
  const backupsOf = createBackups(season, scorebook)

  return {
    people,
    all: leagues,
    person: (userId) =>
      people.find((person) => person.userId === userId) ?? directory?.person(userId),
    league,
    team,
    teamOf,
    roster,
    points,
    clubFigures: createClubFigures(season),
    // Adds two values that depend on the season. They come after the stored settings, so they win
    // over entries with the same names.
    settings: (leagueId) => {
      const one = league(leagueId)
      const isTradeDeadlineOver = isPastTradeDeadline(one, season.now()) ? '1' : '0'
      // The draft must be possible until the first kickoff of the league's first week.
      const maxDraftDateTime = new Date(
        season.week(one.calendar.startWeek).firstKickoff,
      ).toISOString()
      return { ...settingsOf(one), isTradeDeadlineOver, maxDraftDateTime }
    },
    standings: (leagueId) =>
      standingsOf(season, league(leagueId), pointsIn(scorebook, league(leagueId))),
    teamReview: (leagueId, teamId, week) =>
      reviewTeam(season, scorebook, league(leagueId), { teamId, week }),
    matchups,
    leaguesOf: (userId) => {
      const order = orders.get(userId) ?? []
      // Leagues that the user hasn't placed share the last place and keep their usual order. With
      // the order 7, 3 and the leagues 3, 5, 7 the places are 1, 2, 0, which gives 7, 3, 5.
      const placeOf = ({ id }: League) => (order.includes(id) ? order.indexOf(id) : order.length)
      // `filter` makes a new array, so sorting doesn't disturb the shared list.
      return leagues.filter(({ id }) => teamOf(id, userId)).sort((a, b) => placeOf(a) - placeOf(b))
    },
    // Null means that no team has the player in that week. The default week is worked out on each
    // call.
    ownerOf: (leagueId, playerId, week = season.currentWeek()) =>
      league(leagueId).teams.find((one) => one.rosters[week]?.[playerId])?.id ?? null,
    playerPoints: (leagueId, playerId, week) => scorebook.player(league(leagueId), playerId, week),
    projectedPlayerPoints: (leagueId, playerId, week) =>
      scorebook.projectedPlayer(league(leagueId), playerId, week),
    seasonPoints: (leagueId) => scorebook.season(league(leagueId)),
    projectedSeasonPoints: (leagueId) => scorebook.projectedSeason(league(leagueId)),
    projectedPoints: (leagueId, teamId, week) =>
      scorebook.projectedTeam(league(leagueId), team(leagueId, teamId), week),
    lineupGain: (leagueId, teamId, week) => {
      const one = league(leagueId)
      // Players are valued for this league and week, since scoring differs between leagues.
      const choice = { week, worth: scorebook.worth(one, week) }
      return lineupGain(season, one, team(leagueId, teamId), choice)
    },
    backups: (leagueId, teamId, week) => backupsOf(league(leagueId), team(leagueId, teamId), week),
    waiverClaims: waivers.of,
    trades: (leagueId) => {
      const one = league(leagueId)
      // Lapsed trades are hidden here but not removed from the trades themselves.
      return trades.of(leagueId).filter((trade) => !hasLapsed(one, trade))
    },
    tradeHistory: trades.history,
    draftPicks: (leagueId) => draftPicksOf(season, league(leagueId)),
    tradeAdvice: (leagueId, teamId) => tradeCoach(league(leagueId), team(leagueId, teamId)),
    waiverAdvice: (leagueId, teamId, question) =>
      waiverIdeas(league(leagueId), team(leagueId, teamId), question),
    // The week counts twice: for who is on a roster and for the projections that set the order.
    freeAgents: (leagueId, week) => {
      const one = league(leagueId)
      const worth = scorebook.worth(one, week)
      return freeAgentsOf(one, season.players, week, worth).map(({ id }) => id)
    },
  }
}
