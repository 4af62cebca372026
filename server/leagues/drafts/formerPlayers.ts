import { createRandom } from '../../season/random'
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
  const { id: leagueId, maxTeams, slots } = league
  const teams = [...league.teams, ...openPlaces(league)]
  // Last season, other players were good. Otherwise the next draft would lead to the same teams.
  const random = createRandom('last season', leagueId)
  const worthThen = new Map(players.map((one) => [one, worth(one) * (0.5 + random.next())]))
  const picks = draftTeams(
    { maxTeams, slots, teams },
    players,
    (player) => worthThen.get(player) ?? 0,
  )
  const playersOf = (team: string) =>
    picks.filter(({ teamId }) => teamId === team).map(({ playerId }) => playerId)
  league.formerPlayerIds = Object.fromEntries(teams.map(({ id }) => [id, playersOf(id)]))
}
