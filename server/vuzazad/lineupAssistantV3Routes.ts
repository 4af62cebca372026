/*
 * Lets a team's managers read and change how their lineup is looked after: the mode, and the order
 * of the backups. Both editing routes make their change through `call.leagues` and then answer
 * with the matching reading function, so the reply shows what was stored. Backups are translated
 * between two kinds of player id on the way in and out.
 */
import { RequestError } from '../http/RequestError'
import type { LineupMode } from '../leagues/types'
import type { GameCall, GameRoute } from './call'
import { attributesOf, idsOf, resource } from './documents'
import { rosterWeekOf } from './playerRecords'
import { managedTeamOf, teamActOf } from './rights'

/**
 * Null is a valid choice and stands for no mode. A missing attribute is undefined, which isn't in
 * the list, so it's refused.
 */
const MODES: readonly unknown[] = ['auto_swap_inactives', 'auto_optimize_lineup', null]
const isMode = (value: unknown): value is LineupMode | null => MODES.includes(value)

const settings = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  const attributes = { lynrix: team.lineupMode ?? null }
  return { data: resource('league-team-settings', `${league.id}-${team.id}`, attributes) }
}

const editSettings = (call: GameCall) => {
  const { lynrix: mode } = attributesOf(call.body)
  // Checked before anything is stored, so a refused request leaves the old mode in place. It also
  // narrows the type of `mode`.
  if (!isMode(mode)) {
    const pointer = '/data/attributes/lynrix'
    throw new RequestError(400, 'lynrix', 'A lineup can’t be set in this way.', pointer)
  }
  call.leagues.chooseLineupMode({ ...teamActOf(call), mode })
  return settings(call)
}

/** The app identifies backups by `qorGlobalEntityId`, not by the game's player ids. */
const backups = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  const playerIds = call.leagues.backups(league.id, team.id, rosterWeekOf(call, league))
  return {
    data: playerIds.flatMap((id) => {
      // A player that the season doesn't know is left out, so the reply can be shorter than the
      // stored list.
      const player = call.season.player(id)
      return player ? [{ type: 'players', id: player.qorGlobalEntityId }] : []
    }),
  }
}

const editBackups = (call: GameCall) => {
  const { league } = managedTeamOf(call)
  // Built the other way round from `season.player`, to find the game's id by the app's id.
  const playerIdOf = new Map(
    call.season.players.map(({ id, qorGlobalEntityId }) => [qorGlobalEntityId, id]),
  )
  // An id without a match is passed on unchanged, so it's up to `orderBackups` what happens to it.
  // The order of the request is kept.
  const playerIds = idsOf(call.body).map((personId) => playerIdOf.get(personId) ?? personId)
  call.leagues.orderBackups({ ...teamActOf(call), playerIds, week: rosterWeekOf(call, league) })
  return backups(call)
}

export const LINEUP_ASSISTANT_V3_ROUTES: readonly GameRoute[] = [
  ['GET', '/leagues/:leagueId/teams/:teamId/settings', settings],
  ['PATCH', '/leagues/:leagueId/teams/:teamId/settings', editSettings],
  ['GET', '/leagues/:leagueId/teams/:teamId/autoswapplayers', backups],
  ['PUT', '/leagues/:leagueId/teams/:teamId/autoswapplayers', editBackups],
]
