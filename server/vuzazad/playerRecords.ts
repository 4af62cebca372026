import { isUndroppable } from '../leagues/rosters/undroppable'
import type { League } from '../leagues/types'
import { lastDayOnWaivers } from '../leagues/waivers/waiverRuns'
import { nameOf } from '../season/people'
import type { InjuryStatus, Player } from '../season/types'
import type { GameCall } from './call'

const INJURIES: Readonly<Record<InjuryStatus, string>> = {
  '': '',
  Q: 'Questionable',
  D: 'Doubtful',
  O: 'Out',
  IR: 'Injured Reserve',
}

/** A player's record without statistics, for version 2. Version 3 uses most of the fields. */
export const playerRecord = ({ origin, season }: GameCall, player: Player) => ({
  playerId: player.id,
  qorGlobalEntityId: player.qorGlobalEntityId,
  name: nameOf(player),
  firstName: player.firstName,
  lastName: player.lastName,
  position: player.position,
  jerseyNumber: String(player.jerseyNumber),
  qorTeamId: season.club(player.clubAbbreviation).qorTeamId,
  qorTeamAbbr: player.clubAbbreviation,
  byeWeek: String(season.byeWeek(player.clubAbbreviation)),
  imageUrl: `${origin}/pictures/players/${player.id}.png`,
  largeImageUrl: `${origin}/pictures/portraits/${player.id}.png`,
  injuryGameStatus: INJURIES[player.injury],
  isReserveStatus: player.injury === 'O' || player.injury === 'IR',
  isUndroppable: isUndroppable(player),
})

export const playerRecords = (call: GameCall, playerIds: readonly string[]) =>
  Object.fromEntries(
    playerIds.flatMap((id) => {
      const player = call.season.player(id)
      return player ? [[id, playerRecord(call, player)]] : []
    }),
  )

/** The player's team in this league, or the day until which they are on waivers. */
export const leaguePlayerRecord = (
  { leagues, season }: GameCall,
  league: League,
  playerId: string,
  week: number,
) => {
  const freeAt = league.waivers[playerId] ?? 0
  return {
    ownerTeamId: leagues.ownerOf(league.id, playerId, week),
    // Null makes the app delete an earlier date.
    waiverEndDate: freeAt > season.now() ? lastDayOnWaivers(freeAt) : null,
  }
}

/** The week in which a player added or dropped today joins or leaves the roster. */
export const rosterWeekOf = ({ season }: GameCall, { calendar }: League) =>
  Math.min(calendar.endWeek, Math.max(calendar.startWeek, season.currentWeek()))

/** All players on the league's teams, and those without a team who fit its positions. */
export const playersInLeague = ({ leagues }: GameCall, league: League, week: number) => [
  ...new Set(league.teams.flatMap(({ rosters }) => Object.keys(rosters[week] ?? {}))),
  ...leagues.freeAgents(league.id, week),
]
