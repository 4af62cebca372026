/*
 * Checks the titles and trophies of playoff matchups in a league whose championship takes weeks 16
 * and 17.
 */
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { reduceGetLeagueSettings } from '../league/replies'
import { getBracketTitle, getBracketTrophy } from './bracketTitles'

const settings = {
  hasPlayoffs: true,
  playoffSegmentSize: 'two_championship',
  playoffsEndWeek: '17',
  playoffsStartWeek: '15',
}
/**
 * Running the sample through the league reducer turns the weeks, sent as text, into numbers.
 */
const leagueState = reduceGetLeagueSettings(
  sampleReply({ [currentGameId]: [sampleLeague('7', { settings })] }),
)
const id = { leagueId: '7', season: '2025', teamId: '', week: 15 }
const final = { awayTeamId: '1', bracketTitle: 'Razedod Solstar', homeTeamId: '2', id }

// The number in each row is the current week. Week 14 comes before the playoffs, hence "*
// Projected", though "Consolation Game" gets no such prefix. "Week 2 of 2" follows from the
// matchup's own week, 17, not from the current week 16.
test.each([
  ['a `bracketTitle`', final, 15, 'Razedod Solstar'],
  ['a `bracketTitle`, before the playoffs', final, 14, '* Projected Razedod Solstar'],
  ['two weeks', { ...final, id: { ...id, week: 17 } }, 16, 'Razedod Solstar, week 2 of 2'],
  ['teams but no `bracketTitle`', { awayTeamId: '1', homeTeamId: '2', id }, 14, 'Consolation Game'],
  ['only one team', { homeTeamId: '2', id }, 15, 'Bye Week'],
])('the title of a playoff matchup with %s', (_name, matchup, currentWeek, title) => {
  const gameState = { vuzazad: { currentSeason: '2025', currentWeek } }
  expect(getBracketTitle({ gameState, leagueId: '7', leagueState, matchup })).toBe(title)
})

test('the final and the game for third place have a trophy', () => {
  const titles = ['Razedod Solstar', '3rd Place Game', '5th Place Game', undefined]
  const trophies = titles.map((bracketTitle) => getBracketTrophy({ bracketTitle }))
  expect(trophies).toEqual(['first', 'third', '', ''])
})
