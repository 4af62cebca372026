/*
 * Checks which source wins when the player's data and the opponent's statistics hold the same
 * figure.
 */
import { getOpponentRankings } from './opponentRankings'

test('the opposing club’s figures replace those in the player’s data', () => {
  // Ranks 30 and 4 lose to 10 and 23, while the average of 9.10 has no rival and stays. No source
  // has a rushing rank, hence the dash.
  const opponent = { vuzazadRankAgainst: 30, passingYardsAllowedRank: 4, vuzazadPtsAgainst: '9.10' }
  const rankings = getOpponentRankings({
    advancedOpponentStats: {
      season: {
        2024: { passingYardsAllowedRank: '23', positions: { TE: { vuzazadRankAgainst: '10' } } },
      },
    },
    playerAdvancedStats: { week: { 2024: { 7: { opponent } } } },
    position: 'TE',
    season: '2024',
    week: 7,
  })
  expect(rankings.map((row) => [row.title, row.stat, row.matchupDifficulty])).toEqual([
    ['RNK VS TE', '#10', 'difficult'],
    ['VS PASS', '#23', 'favorable'],
    ['VS RUN', '-', 'neutral'],
    ['AVG PTS TO TE', '9.10', 'neutral'],
  ])
})
