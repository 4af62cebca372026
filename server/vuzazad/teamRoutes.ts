import { RequestError } from '../http/RequestError'
import { checkName } from '../leagues/names'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { teamRecord, userRecords } from './leagueRecords'
import { APP_ID } from './notifications'
import { managedTeamOf, teamActOf } from './rights'

const teamSettings = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  const { notificationIds } = call.choices.ofTeam(league.id, team.id)
  const settings = { notifications: { [APP_ID]: notificationIds } }
  const teams = { [team.id]: { ...teamRecord(call, league, team), settings } }
  return envelope(
    call.season,
    { leagues: { [league.id]: { leagueId: league.id, teams } } },
    { users: userRecords(call, [league]) },
  )
}

const editSettings = async (call: GameCall) => {
  const { body, choices, fields, leagues, uploads } = call
  const { team } = managedTeamOf(call)
  const logoId = fields.maybe('teamLogoId')
  const image = body instanceof FormData ? body.get('logoImage') : null
  const imageUrl =
    image instanceof Blob ? await uploads.keep(image) : logoId && `/pictures/logos/${logoId}.png`

  // An empty name is a name too, and the rules refuse it. One that stays was good enough before.
  const changed = (field: string, held: string) => {
    const name = fields.isSent(field) ? (fields.maybe(field) ?? '') : held
    return name === held ? undefined : name
  }
  const user = call.user()
  const name = changed('teamName', team.name)
  const userName = changed('userDisplayName', choices.names.get(user.userId) ?? user.name)
  const displayName = userName !== undefined && checkName(userName, 'manager')
  const change = { ...(name !== undefined && { name }), ...(imageUrl && { imageUrl }) }
  leagues.renameTeam({ ...teamActOf(call), ...change })
  if (displayName) choices.names.set(user.userId, displayName)
  return teamSettings(call)
}

const editAlerts = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  const choices = call.choices.ofTeam(league.id, team.id)
  choices.notificationIds = call.fields.list('notificationIds')
  return teamSettings(call)
}

const watchlist = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  const { watchedPlayerIds } = call.choices.ofTeam(league.id, team.id)
  const teams = { [team.id]: { ...teamRecord(call, league, team), watchlist: watchedPlayerIds } }
  return envelope(call.season, { leagues: { [league.id]: { leagueId: league.id, teams } } })
}

const editWatchlist = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  const choices = call.choices.ofTeam(league.id, team.id)
  const added = call.fields.maybe('addPlayerId')
  const dropped = call.fields.maybe('dropPlayerId')
  if (added && !call.season.player(added)) {
    throw new RequestError(404, 'playerNotFound', 'This player is not in the game.', 'addPlayerId')
  }
  const others = choices.watchedPlayerIds.filter((id) => id !== added && id !== dropped)
  choices.watchedPlayerIds = added ? [...others, added] : others
  return watchlist(call)
}

export const TEAM_ROUTES: readonly GameRoute[] = [
  ['GET', '/league/team/settings', teamSettings],
  ['POST', '/league/team/editsettings', editSettings],
  ['GET', '/league/team/editalerts', editAlerts],
  ['GET', '/league/team/watchlist', watchlist],
  ['GET', '/league/team/editwatchlist', editWatchlist],
]
