import type { Player, Season } from '../../season/types'
import { openPlaces } from '../divisions'
import { draftTeams } from '../rosters/lineups'
import type { League } from '../types'

/** Invents last season's teams of a renewed league, also for its open places. */
export const recallPlayers = (
  { players }: Pick<Season, 'players'>,
  league: League,
  worth: (player: Player) => number,
) => {
  const { maxTeams, slots } = league
  const teams = [...league.teams, ...openPlaces(league)]
  const picks = draftTeams({ maxTeams, slots, teams }, players, worth)
  const playersOf = (team: string) =>
    picks.filter(({ teamId }) => teamId === team).map(({ playerId }) => playerId)
  league.formerPlayerIds = Object.fromEntries(teams.map(({ id }) => [id, playersOf(id)]))
}
