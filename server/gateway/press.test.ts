/*
 * Moves a season's clock through ten hours of a Sunday and checks that the reports which appear
 * name films of longest touchdowns.
 */
import { HOUR, MINUTE } from '@/util/durations'
import { createSeason } from '../season/season'
import { createPress } from './press'
import { longestFilm, playbackIdOf } from './videos'

test('a game’s report appears with the film of its longest touchdown', () => {
  const clock = { now: Date.UTC(2026, 9, 25, 16) }
  const season = createSeason({ clock: () => clock.now })
  // On this Sunday, a game's longest touchdown falls in its last minutes.
  clock.now = Date.UTC(2026, 10, 8, 11)
  const press = createPress(season)
  const columns = press.articles().length
  // A report is written once and then kept, so the press is asked every two minutes, to catch each
  // report soon after it is due.
  for (const end = clock.now + 10 * HOUR; clock.now < end; clock.now += 2 * MINUTE) press.articles()
  // The newest come first, so this keeps just the reports added since the count.
  const reports = press.articles().slice(0, press.articles().length - columns)
  expect(reports.length).toBeGreaterThan(3)
  const films = season.games.flatMap((game) => longestFilm(season, game) ?? []).map(playbackIdOf)
  expect(films).toEqual(expect.arrayContaining(reports.map(({ playbackId }) => playbackId)))
})
