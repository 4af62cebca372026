/** @jest-environment node */
import { createSeason } from '../season/season'
import { createRanks } from './playerRanks'

test('players are ranked within their position, and only once they have points', () => {
  const season = createSeason({ clock: () => Date.UTC(2026, 8, 1) })
  const [first = '', second = '', last = ''] = season.players.flatMap(({ id, position }) =>
    position === 'QB' ? id : [],
  )
  const points = new Map([
    [first, 4],
    [second, 12.5],
  ])
  const { place } = createRanks(season, (_, { id }) => points.get(id) ?? 0)
  expect([first, second, last].map((id) => place('rank', id))).toEqual([2, 1, null])
})
