/*
 * Checks that `eventsBetween` still finds late shows when the period asked for has moved into the
 * next week.
 */
import { HOUR, MINUTE } from '@/util/durations'
import { createSeason } from '../../season/season'
import { eventsBetween } from './schedule'

test('shows after Monday’s game stay on the schedule until they end on Tuesday', () => {
  const season = createSeason({ clock: () => Date.UTC(2026, 9, 25, 22) })
  // The latest kickoff of the week is Monday's.
  const kickoff = Math.max(...season.gamesOfWeek(7).map((game) => game.kickoff))
  const shows = eventsBetween(season, kickoff, kickoff + 6 * HOUR)
  expect(shows.length).toBeGreaterThan(2)
  for (const { endsAt, id } of shows) {
    // Asks only for the show's last minute, when a new week may have begun.
    const last = eventsBetween(season, endsAt - MINUTE, endsAt)
    expect(last.map((show) => show.id)).toContain(id)
  }
})
