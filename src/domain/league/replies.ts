/*
 * Finds the right game in a reply and shapes its leagues, autopicks and users for merging into the
 * slice. Leagues and autopicks are inside a game, while users are at the top of the reply and need
 * the game's id to be read. Which game is used depends on the request: the first for previous
 * leagues, the last for the almanac, and otherwise the current season's or else the first. Nothing
 * here touches the state.
 */
import {
  getCurrentSeasonOrFirstGame,
  getFirstGame,
  getLastGame,
} from '@/domain/replies/gamesEnvelope'
import { orElse, text, textsOrNone } from '@/util/conversions'
import { recordAt, recordsOf, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { mergeLeagues, mergeUsers } from './merge'
import { reduceAutopicks, reduceLeagues, reduceUsers } from './records'
import type { Autopicks, Leagues, LeagueUsers } from './types'

const id = orElse(text, '')

/**
 * Both keys are set even if the game lacks a value, so spreading the stamp over a league replaces
 * what was sent for that league.
 */
const stampOf = (game: unknown) => ({
  season: valueAt(game, 'season'),
  gameId: valueAt(game, 'gameId'),
})

const usersOf = (reply: unknown) => {
  // Without a game there is no id to find the users' lists by, so the users in the reply are
  // ignored.
  const game = getCurrentSeasonOrFirstGame(reply)
  return reduceUsers(game && valueAt(reply, 'users'), id(game?.gameId))
}

interface LeaguesAndUsers {
  readonly leagues: Leagues
  readonly users: LeagueUsers
}

/** Reads the user's leagues. They get the season and id of their game. */
export const reduceUserLeagues = (
  reply: unknown,
): LeaguesAndUsers & { readonly autopicks?: Autopicks } => {
  const game = getCurrentSeasonOrFirstGame(reply)
  // The field is left out of the result unless the reply has a record of autopicks, which lets
  // callers tell "none sent" from an empty record.
  const autopicks = valueAt(game, 'autopicks')
  return {
    leagues: reduceLeagues(valueAt(game, 'leagues'), reply, stampOf(game)),
    users: usersOf(reply),
    ...(isRecord(autopicks) && { autopicks: reduceAutopicks(autopicks) }),
  }
}

export const reduceUserPreviousLeagues = (reply: unknown) => {
  const game = getFirstGame(reply)
  return reduceLeagues(valueAt(game, 'leagues'), reply, stampOf(game))
}

/** Unlike in `reduceUserLeagues`, the leagues keep the season and game id that were sent. */
export const reduceGetLeagueSettings = (reply: unknown): LeaguesAndUsers => ({
  leagues: reduceLeagues(valueAt(getCurrentSeasonOrFirstGame(reply), 'leagues'), reply),
  users: usersOf(reply),
})

export const reduceGetLeagueTeams = reduceGetLeagueSettings

/** Where both replies have a field, the standings' value is used. */
export const reduceGetLeagueStandings = ({
  standingsResponse,
  settingsResponse,
}: {
  readonly standingsResponse: unknown
  readonly settingsResponse?: unknown
}): LeaguesAndUsers => {
  const standings = reduceGetLeagueSettings(standingsResponse)
  // With both replies, the settings are the base and the standings are merged over them. A team's
  // fields that only the settings reply has therefore stay.
  if (!settingsResponse) return standings
  const settings = reduceGetLeagueSettings(settingsResponse)
  return {
    leagues: mergeLeagues({ prevLeagues: settings.leagues, nextLeagues: standings.leagues }),
    users: mergeUsers(settings.users, standings.users),
  }
}

/** Game id → the same id with its season. */
export const reduceGameSeasonMap = (reply: unknown) =>
  Object.fromEntries(
    recordsOf(valueAt(reply, 'games')).map(([gameId, game]) => [
      gameId,
      { gameId: id(game.gameId) || gameId, season: id(game.season) },
    ]),
  )

/**
 * The map covers the games in the reply, but leagues are taken from the last game alone.
 */
export const reduceGetLeagueAlmanac = (reply: unknown) => {
  const game = getLastGame(reply)
  return {
    gameSeasonMap: reduceGameSeasonMap(reply),
    leagues: reduceLeagues(valueAt(game, 'leagues'), reply, stampOf(game)),
  }
}

/**
 * The order is in each user's `leagueIds`, so reading the users is all it takes.
 */
export const reduceUserLeaguesOrder = usersOf

export const reduceUserAutopicks = (reply: unknown) =>
  reduceAutopicks(valueAt(getCurrentSeasonOrFirstGame(reply), 'autopicks'))

/** Id of the created or joined league. */
export const reduceJoinLeague = (reply: unknown) =>
  id(valueAt(reply, 'results', 'data', 'leagueId'))

export const reduceTopFreeAgents = ({
  params,
  response,
}: {
  readonly params: unknown
  readonly response: unknown
}) => {
  // The league's id comes from the request and also locates the list in the reply. If it can't be
  // read it is "", which `mergeTopFreeAgents` takes as a sign to change nothing.
  const leagueId = id(valueAt(params, 'leagueId'))
  const leagues = recordAt(getCurrentSeasonOrFirstGame(response), 'leagues')
  const found = valueAt(leagues, leagueId, 'searchResults', 'topFreeAgents', 'playerIds')
  return { leagueId, playerIds: textsOrNone(found) }
}
