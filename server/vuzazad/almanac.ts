/*
 * Builds a league's almanac and the standings of its past seasons. Both start from the seasons
 * that `pastSeasons` holds for the league. `almanac` runs each function in `TABLES` once per
 * completed season and puts the rows into the current league record, while `pastStandings` picks
 * one season and builds the usual records from its data through `callIn`. Each `PlayedSeason`
 * brings its own league, leagues service and season, so scores must be read from there and not
 * from the current call.
 */
import { range } from '@/util/values'
import { RequestError } from '../http/RequestError'
import type { PlayedSeason } from '../leagues/pastSeasons'
import { isStarterSlot } from '../leagues/rosters/slots'
import type { LeagueTeam } from '../leagues/types'
import { type GameCall, leagueOf } from './call'
import { envelope, gameIdOf } from './envelope'
import { leagueRecord, teamRecord, userRecords } from './leagueRecords'

/** The same request, answered with the data of a past season. */
const callIn = (call: GameCall, { leagues, season }: PlayedSeason): GameCall => ({
  ...call,
  season,
  leagues: { ...call.leagues, ...leagues },
})

interface TeamWeek {
  readonly team: LeagueTeam
  readonly week: number
  readonly points: number
}

/**
 * The earliest entry wins a tie, because only a higher score replaces it. The list must not be
 * empty: `reduce` has no initial value here and would throw.
 */
const best = <One extends Pick<TeamWeek, 'points'>>(list: readonly One[]) =>
  list.reduce((first, one) => (one.points > first.points ? one : first))

/**
 * The manager's name is looked up among the users of that season's league and is undefined if the
 * owner has no record there.
 */
const teamName = (call: GameCall, { league }: PlayedSeason, team: LeagueTeam) => ({
  teamName: team.name,
  teamImageUrl: teamRecord(call, team).imageUrl,
  teamManagerName: userRecords(call, [league])[team.ownerUserId]?.name,
})

/** Name of an almanac table → its row for a season. */
const TABLES: Readonly<Record<string, (call: GameCall, played: PlayedSeason) => object>> = {
  // The row is empty if no team has first place. Ties are shown only if there are some: 10 wins
  // and 4 losses give "10-4", and one tie more gives "10-4-1".
  champions: (call, played) => {
    const { league, leagues } = played
    const champion = leagues.standings(league.id).find(({ place }) => place === 1)
    if (!champion) return {}
    const { losses, teamId, ties, wins } = champion
    return {
      ...teamName(call, played, leagues.team(league.id, teamId)),
      teamRecord: [wins, losses, ...(ties ? [ties] : [])].join('-'),
    }
  },
  bestTeamWeeks: (call, played) => {
    const { points, team, week } = best(teamWeeks(played))
    return { ...teamName(call, played, team), week: String(week), pts: points.toFixed(2) }
  },
  // Goes by total points, not by place, so this team needn't be the champion.
  bestTeamSeasons: (call, played) => {
    const { league, leagues } = played
    const { points, teamId } = best(leagues.standings(league.id))
    return { ...teamName(call, played, leagues.team(league.id, teamId)), pts: points.toFixed(2) }
  },
  // Only players in starter slots count, so a high score on the bench never appears here. A player
  // unknown to that season leaves the name fields undefined, but the row remains.
  bestPlayerWeeks: (_, played) => {
    const { playerId, points, team, week } = best(starterWeeks(played))
    const player = played.season.player(playerId)
    return {
      playerFirstName: player?.firstName,
      playerLastName: player?.lastName,
      playerPosition: player?.position,
      playerTeamAbbr: player?.clubAbbreviation,
      qorGlobalEntityId: player?.qorGlobalEntityId,
      teamName: team.name,
      week: String(week),
      pts: points.toFixed(2),
    }
  },
}

/**
 * One entry per team and week of the league's calendar, in team order. `TABLES` can use this
 * constant although it is defined further down, because its functions run only when a request
 * comes in.
 */
const teamWeeks = ({ league, leagues }: PlayedSeason): TeamWeek[] =>
  league.teams.flatMap((team) =>
    range(league.calendar.startWeek, league.calendar.endWeek).map((week) => ({
      points: leagues.points(league.id, team.id, week),
      team,
      week,
    })),
  )

/**
 * Rosters are keyed by week and then by player id, with the slot as value. Object keys are
 * strings, so the week is turned back into a number.
 */
const starterWeeks = ({ league, leagues }: PlayedSeason) =>
  league.teams.flatMap((team) =>
    Object.entries(team.rosters).flatMap(([week, roster]) =>
      Object.entries(roster)
        .filter(([, slotId]) => isStarterSlot(slotId))
        .map(([playerId]) => ({
          playerId,
          points: leagues.playerPoints(league.id, playerId, Number(week)),
          team,
          week: Number(week),
        })),
    ),
  )

/** The seasons that a league has played, with the champion and the best scores of each. */
export const almanac = async (call: GameCall) => {
  const { leagues, pastSeasons, season } = call
  const league = leagueOf(call)
  const past = await pastSeasons.of(league.id)
  const isOver = league.phase === 'finished'
  // The current season gets rows only once the league has finished. Until then its best scores and
  // champion could still change.
  const played = [...past, ...(isOver ? [{ league, leagues, season }] : [])]
  const tables = Object.entries(TABLES).map(([name, rowOf]) => [
    name,
    Object.fromEntries(played.map((one) => [one.season.year, rowOf(call, one)])),
  ])
  // The current season is listed here even while it runs: with two past seasons there are three
  // game ids, but only two rows per table until the league finishes.
  const years = [...past.map((one) => one.season.year), season.year]
  const record = leagueRecord(call, league, {
    almanac: { ...Object.fromEntries(tables), gameIds: years.map(gameIdOf) },
  })
  const now = envelope(season, { leagues: { [league.id]: record } })
  // Past seasons appear among the games only as stubs with id and year. Their standings are
  // requested separately by game id.
  const before = past.map((one) => {
    const gameId = gameIdOf(one.season.year)
    return [gameId, { gameId, season: one.season.year }]
  })
  // The current games are spread last, so a stub can't replace the full record under the same id.
  return { ...now, games: { ...Object.fromEntries(before), ...now.games } }
}

/** Final standings of a past season. */
export const pastStandings = async (call: GameCall, gameId: string) => {
  const leagueId = call.fields.text('leagueId')
  const past = await call.pastSeasons.of(leagueId)
  // Game ids are derived from the year, so the requested id is compared with the one computed for
  // each past season.
  const played = past.find(({ season }) => gameIdOf(season.year) === gameId)
  if (!played) {
    throw new RequestError(404, 'seasonNotFound', 'The league did not play in that season.')
  }
  // The record helpers read `season` and `leagues` from the call. Without this swap they would
  // look up the old league in the current season's data.
  const then = callIn(call, played)
  return envelope(
    played.season,
    { leagues: { [leagueId]: leagueRecord(then, played.league) } },
    { users: userRecords(then, [played.league]) },
  )
}
