import { reduceToPlayerVideoType } from '@/domain/playerVideos/videos'
import { getMatchupHighlights } from './highlights'

const PEOPLE = ['ann', 'bob', 'cem']
const players = Object.fromEntries(
  PEOPLE.map((name, index) => {
    const playerId = String(index + 1)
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

test.each([
  ['the user’s own players in his matchup', matchup('1', '2'), '1', ['ann']],
  ['the players of both teams in another one', matchup('1', '2'), '8', ['ann', 'bob']],
  ['nobody’s for a defence', matchup('3', '2'), '8', ['bob']],
])('scenes with %s', (_name, shown, ownTeamId, ids) => {
  const scenes = getMatchupHighlights({ matchup: shown, ownTeamId, players, teamRosters, videos })
  expect(scenes.map(({ id }) => id)).toEqual(ids)
})
