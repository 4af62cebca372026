/*
 * Tests what a user sees of the leagues: their order, the user's own team in each, the managers'
 * names, and whether a league is full or managed by QOR.
 */
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { getTeamManagerNames } from './names'
import { reduceUserLeagues } from './replies'
import { isLeagueFull, isQorManagedLeague } from './roles'
import { getLeagueTeamsByUserId } from './selectors'

test('the user’s leagues are in the user’s order, and those missing from it come last', () => {
  // User 1 is co-manager of team 4, which is found before team 5 because integer keys are visited
  // in ascending order.
  const asCoManager = { 4: sampleTeam('4', '2', { coManagerUserId: '1' }), 5: sampleTeam('5', '1') }
  const leagues = [
    sampleLeague('10'),
    sampleLeague('20', { teams: asCoManager }),
    sampleLeague('30'),
    sampleLeague('15'),
    sampleLeague('40', { teams: { 6: sampleTeam('6', '2') } }),
  ]
  const leagueState = reduceUserLeagues(
    sampleReply({ [currentGameId]: leagues }, { leagueIds: ['30', '10'] }),
  )
  const own = getLeagueTeamsByUserId({ leagueState, userId: '1' })
  // 30 and 10 follow `leagueIds`; 15 and 20 aren't in it, so they come after, sorted. League 40
  // drops out because the user has no team there.
  expect(own.map(({ league, team }) => [league.id, team.id])).toEqual([
    ['30', '1'],
    ['10', '1'],
    ['15', '1'],
    ['20', '4'],
  ])
  expect(getLeagueTeamsByUserId({ leagueState, userId: '' })).toEqual([])
})

// The user's own name comes first; without a user, the manager precedes the co-manager.
test.each([
  ['Ann & Bob', true, '1'],
  ['Bob & Ann', true, '2'],
  ['Ann & Bob', false, undefined],
])(
  'the managers are "%s" (the user is one of them: %s) for user id %s',
  (managerNames, isManager, loginUserId) => {
    const users = { 1: { id: '1', name: 'Ann' }, 2: { id: '2', name: 'Bob' } }
    const team = { managerUserId: '1', coManagerUserId: '2' }
    expect(getTeamManagerNames({ loginUserId, team, users })).toEqual({ isManager, managerNames })
  },
)

test('a league is full at its maximum of teams; QOR manages public ones without managers', () => {
  // A maximum of 0 means that none is known, so 0 of 0 teams isn't full.
  expect(isLeagueFull({ league: { maxTeams: 0, numTeams: 0 } })).toBe(false)
  expect(isLeagueFull({ league: { maxTeams: 10, numTeams: 10 } })).toBe(true)
  expect(isLeagueFull({ leagueSettings: { maxTeams: 10, numTeams: 9 } })).toBe(false)
  // Without a list of managers nothing is known about them; only an empty list shows that there
  // are none.
  expect(isQorManagedLeague({ leagueType: 'public' })).toBe(false)
  expect(isQorManagedLeague({ leagueType: 'public', managerUserIds: [] })).toBe(true)
  expect(isQorManagedLeague({ leagueType: 'public', leagueManagerUserIds: ['1'] })).toBe(false)
})
