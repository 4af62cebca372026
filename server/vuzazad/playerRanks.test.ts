/** @jest-environment node */
import { createSeason } from '../season/season'
import { createRanks } from './playerRanks'

test('players are ranked within their position, and only once they have played', () => {
  const season = createSeason({ clock: () => Date.UTC(2026, 8, 1) })
  const passers = season.players.filter(({ position }) => position === 'QB').map(({ id }) => id)
  // Sums of points can differ by less than the app shows.
  const scores = [-4, 0, 12.5, 0.1 + 0.2 - 0.3, undefined]
  // Scores go to the first five quarterbacks. Players elsewhere in the list get undefined, and so
  // no rank.
  const { place } = createRanks(season, (_, { id }) => scores[passers.indexOf(id)])
  // 0.1 + 0.2 - 0.3 is about 5.6e-17, which rounds to 0 and shares rank 2 with it. Rank 3 is then
  // skipped, so -4 comes fourth.
  expect(scores.map((_, index) => place('rank', passers[index] ?? ''))).toEqual([4, 2, 1, 2, null])
})

test('of players with equal projections, the better one comes first', () => {
  const season = createSeason({ clock: () => Date.UTC(2026, 8, 1) })
  const kickers = season.players.filter(({ position }) => position === 'K')
  const { place } = createRanks(season, () => 8)
  // With 8 points for everyone, only the rating decides.
  const best = kickers.toSorted((one, other) => other.rating - one.rating)
  expect(best.slice(0, 3).map(({ id }) => place('projectedRank', id))).toEqual([1, 2, 3])
})
