/*
 * Answers the v3 requests about players: the full list with the clubs, one player's outlook, posts
 * and research, and the registration of devices. Each handler takes the `GameCall` and returns a
 * document, and the route table at the end ties it to a method and a path. The routes with
 * `:personId` get their player from `playerOf`, which ends the request with a 404 if nobody
 * matches. The two device handlers share the `devices` map from device id to session.
 */
import { bodyFields } from '../http/fields'
import { RequestError } from '../http/RequestError'
import { nameOf } from '../season/people'
import type { GameCall, GameRoute } from './call'
import { related, resource } from './documents'
import { postsOf } from './playerPosts'
import { playerRecord } from './playerRecords'
import { researchOf } from './playerTracking'

const players = (call: GameCall) => ({
  data: call.season.players.map((player) => {
    // These fields are taken out of the attributes because the document carries ids and clubs
    // elsewhere.
    const { playerId, qorGlobalEntityId, qorTeamAbbr, qorTeamId, ...shown } = playerRecord(
      call,
      player,
    )
    return resource(
      'players',
      qorGlobalEntityId,
      { ...shown, legacyIds: { vuzazadPlayerId: playerId } },
      { relationships: { qorTeam: related('qor-teams', qorTeamId) } },
    )
  }),
  included: call.season.clubs.map(({ qorTeamId, abbreviation, nickName }) =>
    resource('qor-teams', qorTeamId, { abbr: abbreviation, nickName }),
  ),
})

const playerOf = ({ fields, season }: GameCall) => {
  const personId = fields.text('personId')
  const player = season.players.find(({ qorGlobalEntityId }) => qorGlobalEntityId === personId)
  if (player) return player
  throw new RequestError(404, 'playerNotFound', 'We couldn’t find this player.')
}

/** Expected rank within the player's position. */
const outlook = (call: GameCall) => {
  const player = playerOf(call)
  const { position, qorGlobalEntityId, rating } = player
  const rivals = call.season.players.filter((one) => one.position === position)
  // Equal ratings share a place: 90, 85, 85 and 80 give 1, 2, 2 and 4.
  const place = rivals.filter((rival) => rival.rating > rating).length + 1
  const text = `${nameOf(player)} starts the season ranked No. ${place} of ${rivals.length} at ${position}.`
  return { data: resource('player-outlooks', qorGlobalEntityId, { outlook: text }) }
}

const posts = (call: GameCall) => ({ data: postsOf(call, playerOf(call)) })

const research = (call: GameCall) => ({ data: researchOf(call, playerOf(call)) })

/** Links the device to the user, for push notifications, until they are signed out there. */
const registerDevice = ({ body, choices: { devices }, signIn }: GameCall) => {
  const deviceId = bodyFields(body).text('deviceId')
  // Drops ended sessions at each registration, so they don't pile up. A Map may be changed while
  // it is looped over.
  for (const [id, { hasEnded }] of devices) if (hasEnded()) devices.delete(id)
  devices.set(deviceId, signIn())
  return { data: resource('user-sessions', deviceId, {}) }
}

const forgetDevice = ({ choices: { devices }, fields, user }: GameCall) => {
  const deviceId = fields.maybe('deviceId') ?? ''
  // A device linked to another user stays linked, and the reply is the same.
  if (devices.get(deviceId)?.userId === user().userId) devices.delete(deviceId)
  return { data: null }
}

export const PLAYERS_V3_ROUTES: readonly GameRoute[] = [
  ['GET', '/players', players],
  ['GET', '/players/:personId/outlook', outlook],
  ['GET', '/players/:personId/posts', posts],
  ['GET', '/players/:personId/knqresearch', research],
  ['POST', '/users/sessions', registerDevice],
  ['DELETE', '/users/sessions', forgetDevice],
]
