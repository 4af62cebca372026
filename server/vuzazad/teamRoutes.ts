/*
 * Handles a team's own pages: its name, logo, lineup mode, notifications and watchlist. The
 * handlers find the team through `managedTeamOf`, and the editing ones pass the change to
 * `leagues` together with `teamActOf`. After a change they reply through the matching reading
 * handler, so an edit and a plain load have the same form. The manager's display name is the
 * exception in storage: it is kept in `choices.names`, by user, and not with the team.
 */
import { RequestError } from '../http/RequestError'
import { checkName } from '../leagues/names'
import { CLUBS } from '../season/clubs'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { teamRecord, userRecords } from './leagueRecords'
import { APP_ID, isNotification, USUAL_ALERTS } from './notifications'
import { managedTeamOf, teamActOf } from './rights'

const teamSettings = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  // The defaults apply only to a team that has never chosen. A saved empty list stays empty, which
  // keeps all notifications off.
  const { alertIds = USUAL_ALERTS, lineupMode = null } = team
  const settings = { lynrix: lineupMode, notifications: { [APP_ID]: alertIds } }
  const teams = { [team.id]: { ...teamRecord(call, team), settings } }
  return envelope(
    call.season,
    { leagues: { [league.id]: { leagueId: league.id, teams } } },
    { users: userRecords(call, [league]) },
  )
}

/** Teams can use any club's logo. */
const logoCalled = (id: string | undefined) => {
  // Without an id no logo was asked for, and the caller then leaves the picture as it is.
  if (id === undefined) return undefined
  if (CLUBS.some(({ abbreviation }) => abbreviation === id)) return `/pictures/logos/${id}.png`
  throw new RequestError(400, 'teamLogoId', `There is no logo "${id}".`, 'teamLogoId')
}

const editSettings = async (call: GameCall) => {
  const { body, choices, fields, leagues, uploads } = call
  const { team } = managedTeamOf(call)
  const image = body instanceof FormData ? body.get('logoImage') : null
  // An uploaded picture wins. `teamLogoId` isn't even read then, so an unknown id next to an
  // upload causes no error.
  const imageUrl =
    image instanceof Blob ? await uploads.keep(image) : logoCalled(fields.maybe('teamLogoId'))

  // An empty name counts as a change, which the rules refuse. An unchanged name isn't checked
  // again.
  const changed = (field: string, held: string) => {
    // With "Hawks" held, a field that wasn't sent and a sent "Hawks" both give undefined, while a
    // field sent empty gives ''.
    const name = fields.isSent(field) ? (fields.maybe(field) ?? '') : held
    return name === held ? undefined : name
  }
  const user = call.user()
  const name = changed('teamName', team.name)
  // A name chosen earlier comes before the one in the user's account.
  const userName = changed('userDisplayName', choices.names.get(user.userId) ?? user.name)
  // False when the name is unchanged. The check runs before `renameTeam`, so an error here leaves
  // the team as it was.
  const displayName = userName !== undefined && checkName(userName, 'manager')
  // `name` is compared with undefined because an empty name has to reach the rules.
  const change = { ...(name !== undefined && { name }), ...(imageUrl && { imageUrl }) }
  leagues.renameTeam({ ...teamActOf(call), ...change })
  if (displayName) choices.names.set(user.userId, displayName)
  return teamSettings(call)
}

/** Replaces the team's whole list of notifications. An empty value switches all of them off. */
const editAlerts = (call: GameCall) => {
  // Duplicates are dropped and the first place counts: "4,13,4" becomes 4, 13.
  const alertIds = [...new Set(call.fields.list('notificationIds'))]
  // The whole list is checked before it is saved, so one unknown id leaves the earlier list in
  // place.
  const unknown = alertIds.find((id) => !isNotification(id))
  if (unknown !== undefined) {
    const message = `There is no notification "${unknown}".`
    throw new RequestError(400, 'notificationIds', message, 'notificationIds')
  }
  call.leagues.chooseAlerts({ ...teamActOf(call), alertIds })
  return teamSettings(call)
}

const watchlist = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  const { watchedPlayerIds = [] } = team
  const teams = { [team.id]: { ...teamRecord(call, team), watchlist: watchedPlayerIds } }
  return envelope(call.season, { leagues: { [league.id]: { leagueId: league.id, teams } } })
}

const editWatchlist = (call: GameCall) => {
  const { watchedPlayerIds = [] } = managedTeamOf(call).team
  const added = call.fields.maybe('addPlayerId')
  const dropped = call.fields.maybe('dropPlayerId')
  if (added && !call.season.player(added)) {
    throw new RequestError(404, 'playerNotFound', 'We couldn’t find this player.', 'addPlayerId')
  }
  // The added player is removed here too, then put at the end, so nobody is listed twice. From a,
  // b, c, adding a and dropping b leaves c, a.
  const others = watchedPlayerIds.filter((id) => id !== added && id !== dropped)
  call.leagues.watchPlayers({ ...teamActOf(call), playerIds: added ? [...others, added] : others })
  return watchlist(call)
}

export const TEAM_ROUTES: readonly GameRoute[] = [
  ['GET', '/league/team/settings', teamSettings],
  ['POST', '/league/team/editsettings', editSettings],
  ['GET', '/league/team/editalerts', editAlerts],
  ['GET', '/league/team/watchlist', watchlist],
  ['GET', '/league/team/editwatchlist', editWatchlist],
]
