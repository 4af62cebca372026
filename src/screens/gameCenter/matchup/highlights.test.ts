/*
 * Checks which videos are picked for a matchup and when highlights count as missing. Both tests
 * use week 5 of league 7, where teams 1, 2 and 3 have ann, bob and cem. Team 8 plays in neither
 * matchup, so with it as the user's team the matchup is someone else's.
 */
import { getInitialPlayerVideosState } from '@/domain/playerVideos/playerVideosSlice'
import { reduceToPlayerVideoType } from '@/domain/playerVideos/videos'
import { areHighlightsMissing, getMatchupHighlights } from './highlights'

const PEOPLE = ['ann', 'bob', 'cem']
const players = Object.fromEntries(
  PEOPLE.map((name, index) => {
    const playerId = String(index + 1)
    // The ID is in capitals here, but the videos are tagged in small letters. They match just
    // because the selector converts the player's ID.
    return [playerId, { playerId, qorGlobalEntityId: name.toUpperCase() }]
  }),
)
const slot = (playerId: string, positionCategory = 'O') => ({
  isEditable: true,
  isReserveStatus: false,
  playerId,
  positionCategory,
  rosterSlotId: '1',
})
/**
 * The keys are league, team and week. Player 9 isn't among `players`, so a player who can't be
 * found must not cause an error.
 */
const teamRosters = {
  7: { 1: { 5: [slot('1')] }, 2: { 5: [slot('2')] }, 3: { 5: [slot('3', 'DT'), slot('9')] } },
}
const videos = {
  5: Object.fromEntries(
    PEOPLE.map((id) => [id, reduceToPlayerVideoType({ id, tags: [{ personId: id }] })]),
  ),
}
const matchup = (awayTeamId: string, homeTeamId: string) => ({
  awayTeamId,
  homeTeamId,
  id: { leagueId: '7', season: '2025', teamId: homeTeamId, week: 5 },
  matchupId: '11',
  matchupRecap: null,
})

// cem has a video as well. It is missing from the last case because of the slot's category.
test.each([
  ['the user’s players in the user’s matchup', matchup('1', '2'), '1', ['ann']],
  ['the players of both teams in another matchup', matchup('1', '2'), '8', ['ann', 'bob']],
  ['no defences', matchup('3', '2'), '8', ['bob']],
])('highlights show %s', (_name, shown, ownTeamId, ids) => {
  const scenes = getMatchupHighlights({ matchup: shown, ownTeamId, players, teamRosters, videos })
  expect(scenes.map(({ id }) => id)).toEqual(ids)
})

test.each([
  ['pre_game', false],
  ['active_game', true],
])(
  'if a game of the user’s players has the status "%s", highlights are missing: %s',
  (gameStatus, waits) => {
    const own = { ...players[1], playerId: '1', qorTeamId: '21' }
    const rival = { ...players[2], playerId: '2', qorTeamId: '22' }
    // The rival's game is over in both cases. With "pre_game" the result is still false, because
    // in the user's own matchup just the user's players count.
    const state = {
      playerState: { players: { 1: own, 2: rival }, status: '', watchlistStatus: '' },
      playerVideosState: getInitialPlayerVideosState(),
      qorState: {
        qorGames: {
          first: { gameStatus, homeTeam: { qorTeamId: '21' }, qorGameId: 'first' },
          last: { gameStatus: 'game_closed', homeTeam: { qorTeamId: '22' }, qorGameId: 'last' },
        },
        qorSchedule: { 2025: { 5: ['first', 'last'] } },
        status: '',
      },
      teamRosterState: { status: '', teamRosters },
    }
    expect(areHighlightsMissing(state, { matchup: matchup('1', '2'), ownTeamId: '1' })).toBe(waits)
  },
)
