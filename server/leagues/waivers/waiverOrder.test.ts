/*
 * Checks that places are counted from the stored priorities, so that the numbers of removed teams
 * leave no gaps. The founder and five newcomers make six teams, of which four stay.
 */
import { createSeason } from '../../season/season'
import { createLeagues } from '../leagues'
import { FOUNDER } from '../owners'
import { moveToEnd, waiverPlace } from './waiverOrder'

test('after teams have left, the order has no gaps, and the winner of a claim still comes last', () => {
  const leagues = createLeagues(createSeason())
  const { userId } = FOUNDER
  const league = leagues.createLeague({ userId, name: 'Friends', maxTeams: 8 })
  const { id: leagueId, password } = league
  for (const newcomer of ['1010', '1011', '1012', '1013', '1014']) {
    leagues.joinLeague({ leagueId, password: password ?? '', userId: newcomer })
  }
  leagues.removeTeams({ leagueId, teamIds: ['2', '4'], userId })
  const order = () => league.teams.map((team) => waiverPlace(league, team))
  expect(order()).toEqual([1, 2, 3, 4])
  // The first team gets a number above the highest, so it goes from place 1 to 4 and the others
  // move up by one.
  const [first] = league.teams
  if (first) moveToEnd(league, first)
  expect(order()).toEqual([4, 1, 2, 3])
})
