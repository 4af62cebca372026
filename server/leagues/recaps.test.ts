/*
 * Adds a free agent just before week 1 and checks that the team review tells him apart from a
 * player who was already on the roster.
 */
import { createSeason } from '../season/season'
import { createLeagues } from './leagues'
import { roomIn } from './rosters/room'

test('a player added before the league’s first games doesn’t count as drafted', () => {
  const season = createSeason({ start: { week: 1, day: 'Wednesday', time: '20:00' } })
  const leagues = createLeagues(season)
  const league = leagues.all.find(
    ({ calendar, isDrafted }) => isDrafted && calendar.startWeek === 1,
  )
  const team = league?.teams.find(({ ownerUserId }) => ownerUserId)
  if (!league || !team) throw new Error('No drafted league')
  const roster = team.rosters[1] ?? {}
  const [dropped = '', kept = ''] = Object.keys(roster)
  const [added = ''] = leagues.freeAgents(league.id, 1)
  // A full roster gives up its first player to make room; `kept` is the second one and stays where
  // he is.
  leagues.addPlayer({
    addPlayerId: added,
    dropPlayerIds: roomIn(league, roster) > 0 ? [] : [dropped],
    leagueId: league.id,
    teamId: team.id,
    userId: team.ownerUserId,
  })
  const { players } = leagues.teamReview(league.id, team.id, 1)
  const acquisitionOf = (id: string) => players.find(({ player }) => player.id === id)?.acquisition
  // `kept` has no feed item, so he falls back to a draft pick.
  expect([added, kept].map(acquisitionOf)).toEqual(['add_drop', 'draft_pick'])
})
