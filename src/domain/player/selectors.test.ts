/*
 * Checks what is derived from the slices for display: a player's names, the action that a team can
 * take, and the rows of top players. Most inputs are plain objects with just the fields in
 * question. Where teams have names or managers, a sample reply goes through `reduceUserLeagues`
 * first, so those tests rely on that reducer as well. The cases for actions mainly fix which
 * condition wins when several apply.
 */
import { reduceUserLeagues } from '@/domain/league/replies'
import { getLeague } from '@/domain/league/selectors'
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import {
  getPlayerDetail,
  getPlayerNameSlug,
  getPlayerShortName,
  getPlayerVuzazadTeamAction,
  getTopPlayers,
  topPlayersQueryString,
} from './selectors'
import type { VuzazadPlayer } from './types'

test('short names have an initial, and names in web addresses have hyphens', () => {
  expect(getPlayerShortName({ firstName: 'Ann', lastName: 'Lee', position: 'QB' })).toBe('A. Lee')
  // An empty first name leaves the last name alone, whereas a missing one, as in the next line,
  // gives no short name at all.
  expect(getPlayerShortName({ firstName: '', lastName: 'Comets', position: 'DEF' })).toBe('Comets')
  expect(getPlayerShortName({ lastName: 'Lee', position: 'QB' })).toBe('')
  expect(getPlayerNameSlug({ firstName: 'Mary Ann', lastName: 'Smith' })).toBe('mary-ann-smith')
})

describe('what a team can do with a player', () => {
  // With these settings a team can add, drop and trade; each case changes only what it is about.
  const settings = { draftStatus: 'postdraft', undroppableList: true, waiverType: 'rolling' }
  // Sets the owner in league 10 and week 7. Null is a player known to have no team, which is
  // different from a missing owner: the first gives "ADD", the second "DISABLED".
  const owned = (teamId: string | null, fields: VuzazadPlayer = {}) => ({
    vuzazadTeam: { 10: { 7: teamId } },
    ...fields,
  })
  const onWaivers = { waiverEndDate: '2024-10-20' }

  test.each([
    ['before the draft', owned('1'), { draftStatus: 'predraft' }, 'DISABLED'],
    ['while the league drafts', owned(null), { draftStatus: 'draft' }, 'DISABLED'],
    ['after the season', owned(null), { isFinalPlacesUpdated: true }, 'DISABLED'],
    ['whose owner hasn’t loaded', {}, {}, 'DISABLED'],
    ['on waivers, even if owned by another team', owned('2', onWaivers), {}, 'CLAIM'],
    [
      'on waivers, in a league with a waiver budget',
      owned(null, onWaivers),
      { waiverType: 'week budget' },
      'CLAIM_BUDGET',
    ],
    ['without a team', owned(null), {}, 'ADD'],
    ['of another team', owned('2'), {}, 'TRADE'],
    ['of the team itself', owned('1'), {}, 'DROP'],
    [
      'of the team itself, who is undroppable',
      owned('1', { isUndroppable: true }),
      {},
      'UNDROPPABLE',
    ],
    [
      'of the team itself, who is undroppable, in a league without the undroppable list',
      owned('1', { isUndroppable: true }),
      { undroppableList: false },
      'DROP',
    ],
    ['of another team, after the deadline', owned('2'), { isTradeDeadlineOver: true }, 'NO_TRADES'],
    [
      'of another team, in a league without trades',
      owned('2'),
      { allowsTrades: false },
      'NO_TRADES',
    ],
  ])('%s', (_name, player, changes, action) => {
    // The case's changes are spread last and so override the common settings.
    const leagueSettings = { ...settings, ...changes }
    const inLeague = { leagueId: '10', leagueSettings, player, teamId: '1' }
    expect(getPlayerVuzazadTeamAction({ ...inLeague, week: 7 })).toBe(action)
    // There is no action in week 0, not even in the cases that allow one in week 7.
    expect(getPlayerVuzazadTeamAction({ ...inLeague, week: 0 })).toBe('DISABLED')
  })
})

test.each([
  ['a manager', '5', {}, 'TRADE'],
  ['only a co-manager', '', { coManagerUserId: '5' }, 'TRADE'],
  ['no manager', '', {}, 'NO_MANAGER'],
])('a player of a team with %s', (_name, ownerUserId, more, action) => {
  // The player's team is 2 and the asking team is 1, so a trade is the action to expect as long as
  // somebody manages team 2.
  const teams = { 2: sampleTeam('2', ownerUserId, more) }
  const reply = sampleReply({ [currentGameId]: [sampleLeague('10', { teams })] })
  const league = getLeague({ leagueId: '10', leagueState: reduceUserLeagues(reply) })
  const player = { vuzazadTeam: { 10: { 7: '2' } } }
  const inLeague = { league, leagueId: '10', leagueSettings: {}, teamId: '1', week: 7 }
  expect(getPlayerVuzazadTeamAction({ ...inLeague, player })).toBe(action)
})

// `isWaiverLock` matters only for the free agent here: the team's own player is locked even though
// it is false, and the other team's player can be traded even though it is true.
test.each([
  ['a free agent is locked', null, true, 'LOCKED'],
  ['a free agent can be added if the league doesn’t lock free agents', null, false, 'ADD'],
  ['the team’s own player is locked', '1', false, 'LOCKED'],
  ['another team’s player can be traded, since trades count from next week', '2', true, 'TRADE'],
])('after the player’s kickoff, %s', (_name, ownerId, isWaiverLock, action) => {
  const player = { vuzazadTeam: { 10: { 7: ownerId } } }
  const inLeague = { leagueId: '10', leagueSettings: { isWaiverLock }, teamId: '1', week: 7 }
  expect(getPlayerVuzazadTeamAction({ ...inLeague, isLocked: true, player })).toBe(action)
})

test('top players are in the reply’s order, with their team, "Waivers" or "Free Agent"', () => {
  const query = { leagueId: '10', count: 25 }
  // Fields missing from the query leave their places empty between the hyphens. The same text is
  // the key in `topPlayers` below, and with another key the rows wouldn't be found.
  expect(topPlayersQueryString(query)).toBe('10-25-----')

  const teams = { 3: sampleTeam('3', '1', { name: 'Gulls' }) }
  const leagueState = reduceUserLeagues(
    sampleReply({ [currentGameId]: [sampleLeague('10', { teams })] }),
  )
  const player = (playerId: string) => ({ playerId, byeWeek: '7', qorTeamAbbr: 'MRB' })
  // Player 9 is in the list but isn't held, and player 5 is held but isn't in the list, so neither
  // gets a row.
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
  // Player 4 has a waiver date, which counts for more than the team `gone`, unknown to the league.
  // Player 1 gets the name of team 3, and player 2 has no entry in the league at all, which makes
  // a free agent.
  expect(rows.map(({ playerId, teamAbbr, teamName }) => [playerId, teamAbbr, teamName])).toEqual([
    ['4', 'MRB', 'Waivers'],
    ['1', 'MRB', 'Gulls'],
    ['2', 'MRB', 'Free Agent'],
  ])
  // The week is held as the text "7" and comes out as a number.
  expect(getPlayerDetail({ playerId: '1', playerState })?.byeWeek).toBe(7)
})
