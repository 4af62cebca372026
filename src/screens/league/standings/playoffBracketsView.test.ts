/*
 * Checks how a week's matchups are grouped into brackets, using a fake store whose `matchupState`
 * is replaced. The result is cut down to bracket types and 'id title' strings, so that the
 * expected lists show just order and titles.
 */
import { openStore } from '@/testing/fakeBackend'
import { shapePlayoffsBracket } from './playoffBracketsView'

const id = { leagueId: '7', season: '2025', teamId: '1', userId: '1', week: 15 }

const matchup = (matchupId: string, bracketType: string, more: object = {}) => ({
  awayTeamId: '1',
  bracketType,
  homeTeamId: '2',
  id: { ...id, teamId: '' },
  matchupId,
  matchupRecap: null,
  ...more,
})

/**
 * The matchups are stored under league 7 and week 15, which have to match `leagueId` and `week` in
 * `id`.
 */
const bracketsOf = (...matchups: ReturnType<typeof matchup>[]) => {
  const matchupState = { status: '', teamMatchups: { 7: { 15: matchups } } }
  return shapePlayoffsBracket(id, { ...openStore().getState(), matchupState }).map(
    ({ bracketType, data }) => [
      bracketType,
      data.map(({ headerTitle, matchupId }) => `${matchupId} ${headerTitle}`),
    ],
  )
}

// Consolation appears first in the input, so it stays ahead of winners; only the championship
// moves up. Matchup 1 has no home team and so gets the title 'Bye Week'.
test('the championship bracket comes first, and matchups without a bracket are left out', () => {
  const brackets = bracketsOf(
    matchup('1', 'consolation', { homeTeamId: undefined }),
    matchup('2', ''),
    matchup('3', 'winners', { bracketTitle: '3rd Place Game' }),
    matchup('4', 'championship', { bracketTitle: 'Semifinal' }),
    matchup('5', 'consolation'),
  )
  expect(brackets).toEqual([
    ['championship', ['4 Semifinal']],
    ['consolation', ['1 Bye Week', '5 Consolation Game']],
    ['winners', ['3 3rd Place Game']],
  ])
})
