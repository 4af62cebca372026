/*
 * Checks which view a league opens with and which tabs it offers, for leagues with and without
 * divisions and playoffs and at different points of the season.
 */
import type { StandingsTab } from './standings/standingsTabs'
import { tabOnShow, tabsOffered } from './tabOnShow'

const SMALL = {
  hasDivisions: false,
  hasPlayoffs: false,
  isOffseason: false,
  isPlayoffs: false,
}
const LARGE = { ...SMALL, hasDivisions: true, hasPlayoffs: true }

// The third value is the tab pressed last, or null. A pressed tab wins while the league still has
// it. "Final" in a running season has lost its meaning, so a league with divisions falls back to
// "Divisions".
test.each<[string, typeof SMALL, StandingsTab | null, StandingsTab]>([
  ['one division', SMALL, null, 'Standings'],
  ['a tab that the league has lost', SMALL, 'Playoffs', 'Standings'],
  ['several divisions', LARGE, null, 'Divisions'],
  ['the playoffs are on', { ...LARGE, isPlayoffs: true }, null, 'Playoffs'],
  ['the table during the playoffs', { ...LARGE, isPlayoffs: true }, 'Overall', 'Overall'],
  ['the season is over', { ...LARGE, isOffseason: true }, null, 'Final'],
  [
    'the brackets of a season that is over',
    { ...LARGE, isOffseason: true },
    'Playoffs',
    'Playoffs',
  ],
  ['a new season began on the final table', LARGE, 'Final', 'Divisions'],
  ['over without playoffs', { ...LARGE, hasPlayoffs: false, isOffseason: true }, null, 'Overall'],
])('%s', (_name, phase, pressed, shown) => expect(tabOnShow(phase, pressed)).toBe(shown))

test('a league has tabs only where there is something to choose', () => {
  // Lists the names of the offered tabs. `undefined`, which means no tabs at all, becomes an empty
  // list.
  const offered = (phase: typeof SMALL, arePlayoffsShown: boolean) =>
    Object.entries(tabsOffered(phase, arePlayoffsShown) ?? {}).flatMap(([name, isOffered]) =>
      isOffered ? [name] : [],
    )
  expect(offered(SMALL, true)).toEqual([])
  expect(offered({ ...SMALL, hasPlayoffs: true }, false)).toEqual([])
  expect(offered({ ...SMALL, hasPlayoffs: true }, true)).toEqual(['standings', 'playoffs'])
  const over = { ...LARGE, isOffseason: true }
  // "standings" is missing because a league with divisions offers "divisions" and "overall" in its
  // place.
  expect(offered(over, true)).toEqual(['final', 'divisions', 'overall', 'playoffs'])
})
