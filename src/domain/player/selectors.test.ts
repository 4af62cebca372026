import { reduceUserLeagues } from '@/domain/league/replies'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/domain/league/sampleReply'
import {
  getPlayerDetail,
  getPlayerNameSlug,
  getPlayerShortName,
  getPlayerVuzazadTeamAction,
  getProjectedPoints,
  getTopPlayers,
  topPlayersQueryString,
} from './selectors'
import type { VuzazadPlayer } from './types'

const season = '2024'

test('names', () => {
  expect(getPlayerShortName({ firstName: 'Ann', lastName: 'Lee', position: 'QB' })).toBe('A. Lee')
  expect(getPlayerShortName({ firstName: '', lastName: 'Comets', position: 'DEF' })).toBe('Comets')
  expect(getPlayerShortName({ lastName: 'Lee', position: 'QB' })).toBe('')
  expect(getPlayerNameSlug({ firstName: 'Mary Ann', lastName: 'Smith' })).toBe('mary-ann-smith')
})

describe('what a team can do with a player', () => {
  const settings = { draftStatus: 'postdraft', undroppableList: true, waiverType: 'rolling' }
  const owned = (teamId: string | null, fields: VuzazadPlayer = {}) => ({
    vuzazadTeam: { 10: { 7: teamId } },
    ...fields,
  })
  const onWaivers = { waiverEndDate: '2024-10-20' }

  test.each([
    ['before the draft', owned('1'), { draftStatus: 'predraft' }, 'DISABLED'],
    ['while the league drafts', owned(null), { draftStatus: 'draft' }, 'DISABLED'],
    ['after the season', owned(null), { isFinalPlacesUpdated: true }, 'DISABLED'],
    ['of whom no league is known', {}, {}, 'DISABLED'],
    ['on waivers, even another team’s', owned('2', onWaivers), {}, 'CLAIM'],
    ['on waivers with bids', owned(null, onWaivers), { waiverType: 'week budget' }, 'CLAIM_BUDGET'],
    ['without a team', owned(null), {}, 'ADD'],
    ['of another team', owned('2'), {}, 'TRADE'],
    ['of his own', owned('1'), {}, 'DROP'],
    ['of his own, too good to drop', owned('1', { isUndroppable: true }), {}, 'UNDROPPABLE'],
    [
      'of his own, in a league that lets go of anybody',
      owned('1', { isUndroppable: true }),
      { undroppableList: false },
      'DROP',
    ],
    ['of another team, after the deadline', owned('2'), { isTradeDeadlineOver: true }, 'NO_TRADES'],
    ['of another team, where nobody trades', owned('2'), { allowsTrades: false }, 'NO_TRADES'],
  ])('%s', (_name, player, changes, action) => {
    const leagueSettings = { ...settings, ...changes }
    const inLeague = { leagueId: '10', leagueSettings, player, teamId: '1' }
    expect(getPlayerVuzazadTeamAction({ ...inLeague, week: 7 })).toBe(action)
    expect(getPlayerVuzazadTeamAction({ ...inLeague, week: 0 })).toBe('DISABLED')
  })
})

test.each([
  ['a free agent', null, true, 'LOCKED'],
  ['a free agent of a league that adds whoever has played', null, false, 'ADD'],
  ['his own', '1', false, 'LOCKED'],
  ['another team’s, who comes next week', '2', true, 'TRADE'],
])('once his game has begun: %s', (_name, ownerId, isWaiverLock, action) => {
  const player = { vuzazadTeam: { 10: { 7: ownerId } } }
  const inLeague = { leagueId: '10', leagueSettings: { isWaiverLock }, teamId: '1', week: 7 }
  expect(getPlayerVuzazadTeamAction({ ...inLeague, isLocked: true, player })).toBe(action)
})

test.each([
  ['the player’s own projection of 0', { pts: 0 }, 7, 0],
  ['the week’s of the statistics', {}, 7, 12.5],
  ['the season’s of the statistics', {}, undefined, 180],
])('projected points are %s', (_name, own, week, points) => {
  const playerState = {
    globalEntityIds: { person: '5' },
    players: { 5: { projectedStats: { week: { [season]: { 7: own } } } } },
  }
  const projectedStats = {
    [season]: { 7: { 5: { pts: '12.5' } } },
    season: { [season]: { 5: { pts: 180 } } },
  }
  const playerStatsState = { projectedStats }
  const query = { playerState, playerStatsState, qorGlobalEntityId: 'person', season, week }
  expect(getProjectedPoints(query)).toBe(points)
})

test('top players come in their order, each with his team', () => {
  const query = { leagueId: '10', count: 25 }
  expect(topPlayersQueryString(query)).toBe('10-25-----')

  const teams = { 3: sampleTeam('3', '1', { name: 'Gulls' }) }
  const leagueState = reduceUserLeagues(
    sampleReply({ [currentGameId]: [sampleLeague('10', { teams })] }),
  )
  const player = (playerId: string) => ({ playerId, byeWeek: '7', qorTeamAbbr: 'MRB' })
  const playerState = {
    players: { 1: player('1'), 2: player('2'), 4: player('4'), 5: player('5') },
    leaguePlayers: {
      10: {
        1: { vuzazadTeamId: '3' },
        4: { vuzazadTeamId: 'gone', waiverEndDate: '2024-10-20' },
      },
    },
    topPlayers: { '10-25-----': { positions: { QB: { playerIds: ['4', '9', '1', '2'] } } } },
  }
  const rows = getTopPlayers({ leagueId: '10', leagueState, playerState, position: 'QB', query })
  expect(rows.map(({ playerId, teamAbbr, teamName }) => [playerId, teamAbbr, teamName])).toEqual([
    ['4', 'MRB', 'Waivers'],
    ['1', 'MRB', 'Gulls'],
    ['2', 'MRB', 'Free Agent'],
  ])
  expect(getPlayerDetail({ playerId: '1', playerState })?.byeWeek).toBe(7)
})
