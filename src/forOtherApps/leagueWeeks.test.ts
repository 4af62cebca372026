import { getCurrentLeagueWeek } from './leagueWeeks'

const league = { startWeek: 1, endWeek: 17, playoffsStartWeek: 15 }

test.each([
  ['the last before the playoffs', 16, league, 14],
  ['the league’s first if it starts later', 2, { ...league, startWeek: 4 }, 4],
  ['the league’s last without playoffs', 18, { ...league, playoffsStartWeek: Number.NaN }, 17],
  ['the game’s current week without settings', 9, undefined, 9],
  ['the first if the game has no current week', undefined, league, 1],
])('current league week: %s', (_name, currentWeek, leagueSettings, week) => {
  expect(getCurrentLeagueWeek({ game: { currentWeek }, leagueSettings })).toBe(week)
})
