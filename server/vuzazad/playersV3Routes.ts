import { bodyFields } from '../http/fields'
import type { GameCall, GameRoute } from './call'
import { related, resource } from './documents'
import { playerRecord } from './playerRecords'

const players = (call: GameCall) => ({
  data: call.season.players.map((player) => {
    const { playerId, qorGlobalEntityId, qorTeamAbbr, qorTeamId, injuryGameStatus, ...shown } =
      playerRecord(call, player)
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

/** Notes whose phone it is, so that the user's notifications find it. */
const registerDevice = ({ body, choices, user }: GameCall) => {
  const deviceId = bodyFields(body).text('deviceId')
  choices.devices.set(deviceId, user().userId)
  return { data: resource('user-sessions', deviceId, {}) }
}

const forgetDevice = ({ choices, fields }: GameCall) => {
  choices.devices.delete(fields.maybe('deviceId') ?? '')
  return { data: null }
}

export const PLAYERS_V3_ROUTES: readonly GameRoute[] = [
  ['GET', '/players', players],
  ['POST', '/users/sessions', registerDevice],
  ['DELETE', '/users/sessions', forgetDevice],
]
