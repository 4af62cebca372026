import type { InjuryStatus, Player } from '../season/types'
import type { GameCall } from './call'

const INJURIES: Readonly<Record<InjuryStatus, string>> = {
  '': '',
  Q: 'Questionable',
  D: 'Doubtful',
  O: 'Out',
  IR: 'Injured Reserve',
}

/** A player as every version-2 reply carries him. */
export const playerRecord = ({ origin, season }: GameCall, player: Player) => ({
  playerId: player.id,
  qorGlobalEntityId: player.qorGlobalEntityId,
  name: `${player.firstName} ${player.lastName}`,
  firstName: player.firstName,
  lastName: player.lastName,
  position: player.position,
  jerseyNumber: String(player.jerseyNumber),
  qorTeamId: season.club(player.clubAbbreviation).qorTeamId,
  qorTeamAbbr: player.clubAbbreviation,
  byeWeek: String(season.byeWeek(player.clubAbbreviation)),
  imageUrl: `${origin}/pictures/players/${player.id}.png`,
  injuryGameStatus: INJURIES[player.injury],
  isReserveStatus: player.injury === 'O' || player.injury === 'IR',
  isUndroppable: false,
})

export const playerRecords = (call: GameCall, playerIds: readonly string[]) =>
  Object.fromEntries(
    playerIds.flatMap((id) => {
      const player = call.season.player(id)
      return player ? [[id, playerRecord(call, player)]] : []
    }),
  )
