import { reduceGetLeagueSettings } from '../league/replies'
import { currentGameId, sampleLeague, sampleReply } from '../league/sampleReply'
import { getBracketTitle, getBracketTrophy } from './bracketTitles'

const settings = { hasPlayoffs: true, playoffsStartWeek: '15' }
const leagueState = reduceGetLeagueSettings(
  sampleReply({ [currentGameId]: [sampleLeague('7', { settings })] }),
)
const final = { awayTeamId: '1', bracketTitle: 'Razedod Solstar', homeTeamId: '2' }

test.each([
  ['a title', final, 15, 'Razedod Solstar'],
  ['a title before the playoffs', final, 14, '* Projected Razedod Solstar'],
  ['no title', { awayTeamId: '1', homeTeamId: '2' }, 14, 'Consolation Game'],
  ['no rival', { homeTeamId: '2' }, 15, 'Bye Week'],
])('a playoff matchup with %s', (_name, matchup, currentWeek, title) => {
  const gameState = { vuzazad: { currentSeason: '2025', currentWeek } }
  expect(getBracketTitle({ gameState, leagueId: '7', leagueState, matchup })).toBe(title)
})

test('the final and the game for the third place bring a trophy', () => {
  const titles = ['Razedod Solstar', '3rd Place Game', '5th Place Game', undefined]
  const trophies = titles.map((bracketTitle) => getBracketTrophy({ bracketTitle }))
  expect(trophies).toEqual(['first', 'third', '', ''])
})
