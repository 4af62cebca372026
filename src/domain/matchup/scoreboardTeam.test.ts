/*
 * Checks the team details on a scoreboard card, using a league that has passed through the real
 * reducer for replies. `propsOf` puts one team, with id 3, into the league and varies only its
 * figures for the season.
 */
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { reduceGetLeagueSettings } from '../league/replies'
import { getScoreboardTeamProps } from './scoreboardTeam'

/**
 * Both pictures are set, so a test can tell which one is preferred.
 */
const teamIn = (season: object) => ({
  coManagerUserId: '1',
  imageUrl: 'small.png',
  imageUrlLarge: 'large.png',
  stats: { season: { 2025: season } },
})

const propsOf = (season: object, teamId = '3') => {
  const teams = { 3: sampleTeam('3', '2', teamIn(season)) }
  const reply = sampleReply({ [currentGameId]: [sampleLeague('7', { teams })] })
  const leagueState = {
    ...reduceGetLeagueSettings(reply),
    users: { 1: { id: '1', name: 'Ann' }, 2: { id: '2', name: 'Bob' } },
  }
  return getScoreboardTeamProps({ leagueId: '7', leagueState, season: '2025', teamId, userId: '1' })
}

// Ties appear only when there are some, and missing counts are taken as 0.
test.each([
  ['9-4', { losses: 4, ties: 0, wins: 9 }],
  ['9-4-1', { losses: 4, ties: 1, wins: 9 }],
  ['0-0', {}],
])('the team’s record is %s', (record, season) => {
  expect(propsOf(season).userRecord).toBe(record)
})

test('a team is shown with its large picture, and co-managers see their own name first', () => {
  // The rank is sent as the text "2" and comes out as a number.
  const shown = { imageUrl: 'large.png', rank: 2, teamName: 'Team 3', userName: 'Ann & Bob' }
  expect(propsOf({ rank: '2' })).toMatchObject(shown)
})

test('a team that hasn’t loaded is blank', () => {
  const blank = { imageUrl: '', rank: null, streak: null, teamName: '', userName: '' }
  // Team 4 isn't in the league, so it has no figures: its rank is null, but its record still reads
  // "0-0".
  expect(propsOf({}, '4')).toMatchObject({ ...blank, userRecord: '0-0' })
})
