/*
 * Checks how matchups are ordered and turned round for the user, and how opponents are found.
 * Every test reads the same store of two weeks, in which the user manages team 1.
 */
import { currentGameId, sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { reduceGetLeagueSettings } from '../league/replies'
import { getMatchup, getMatchupHomeAwayTeam, getMatchups } from './sides'
import type { VuzazadMatchup } from './types'

const USER = '1'
/**
 * Each team is managed by the user with the same id, so user 1 has only team 1.
 */
const teams = Object.fromEntries(
  ['1', '2', '3', '4', '5', '6', '7', '8'].map((teamId) => [teamId, sampleTeam(teamId, teamId)]),
)
const settings = { hasPlayoffs: true, playoffsStartWeek: '15', playoffsEndWeek: '17' }
const leagueState = reduceGetLeagueSettings(
  sampleReply({ [currentGameId]: [sampleLeague('7', { settings, teams })] }),
)

/**
 * The matchup id keeps the order in which the teams were held, while the tests read the team ids,
 * which may be swapped.
 */
const matchup = (
  awayTeamId: string | undefined,
  homeTeamId: string,
  week: number,
  bracketType?: string,
): VuzazadMatchup => ({
  awayTeamId,
  bracketType,
  homeTeamId,
  id: { leagueId: '7', season: '2025', teamId: homeTeamId, week },
  matchupId: `${awayTeamId}-${homeTeamId}`,
  matchupRecap: null,
})

/**
 * In week 5 the user's matchup is last and has them at home, so it must be both moved and swapped.
 * In week 15 it is in the consolation bracket, yet still comes before the championship.
 */
const weeks = {
  5: [matchup('3', '4', 5), matchup('5', '6', 5), matchup('2', USER, 5)],
  15: [
    matchup(USER, '2', 15, 'consolation'),
    matchup('3', '4', 15, 'championship'),
    matchup('5', '6', 15, 'consolation'),
    matchup('7', '8', 15, 'championship'),
  ],
}
const store = { leagueState, matchupState: { teamMatchups: { 7: weeks } } }
const id = { leagueId: '7', season: '2025', teamId: USER, week: 5 }

// "2-1" turns into "1-2" in week 5. In week 15, "7-8" moves ahead of "5-6", and "3-4" stays ahead
// of "7-8" because each group keeps its held order.
test.each([
  ['the user’s own first, with the user’s team as the away team', 5, ['1-2', '3-4', '5-6']],
  ['in the playoffs, the championship bracket before the others', 15, ['1-2', '3-4', '7-8', '5-6']],
  ['none in a week that hasn’t loaded', 6, []],
])('a week’s matchups: %s', (_name, week, shown) => {
  const matchups = getMatchups({ ...store, leagueId: '7', userId: USER, week })
  expect(matchups.map(({ awayTeamId, homeTeamId }) => `${awayTeamId}-${homeTeamId}`)).toEqual(shown)
})

test('the home and away team are each other’s opponents, but not in another season', () => {
  expect(getMatchup({ ...store, id }).opponentTeam?.id).toBe('2')
  expect(getMatchup({ ...store, id: { ...id, teamId: '2' } }).opponentTeam?.id).toBe(USER)
  // League, week and team all match, so only the season can rule the matchup out; without a
  // matchup there is no opponent either.
  const lastSeason = getMatchup({ ...store, id: { ...id, season: '2024' } })
  expect(lastSeason).toMatchObject({ matchup: undefined, opponentTeam: undefined })
})

test('a card has the user’s team as the away team, without changing the store', () => {
  const card = getMatchupHomeAwayTeam({ ...store, id, userId: USER })
  expect(card).toMatchObject({
    awayTeam: { id: USER },
    homeTeam: { id: '2' },
    matchup: { awayTeamId: USER, homeTeamId: '2' },
  })
  // The held matchup still has the user at home, so the swap was made on a copy.
  expect(weeks[5][2]).toMatchObject({ awayTeamId: '2', homeTeamId: USER })
})
