/*
 * Checks which tab is open for a league's phase and the last pressed tab, and which tabs are
 * offered at all. Both tests build their phases by spreading a few changed flags over two base
 * leagues.
 */
import { getOpenTab, tabsOffered } from './getOpenTab'
import type { StandingsTab } from './standings/standingsTabs'

/**
 * A league with neither divisions nor playoffs, during the season.
 */
const SMALL = {
  hasDivisions: false,
  hasPlayoffs: false,
  isOffseason: false,
  isPlayoffs: false,
}
const LARGE = { ...SMALL, hasDivisions: true, hasPlayoffs: true }

// Each row holds the test's name, the phase, the pressed tab and the expected tab. For example,
// "Final" pressed with `isOffseason` false fails the first check in `getOpenTab`, matches no later
// one, and ends as "Divisions" because something was pressed.
test.each<[string, typeof SMALL, StandingsTab | null, StandingsTab]>([
  ['without divisions, the standings are open', SMALL, null, 'Standings'],
  ['the standings replace a pressed tab that no longer exists', SMALL, 'Playoffs', 'Standings'],
  ['the divisions are open if the league has them', LARGE, null, 'Divisions'],
  ['the playoffs are open while they are played', { ...LARGE, isPlayoffs: true }, null, 'Playoffs'],
  [
    'another tab opens if it is pressed during the playoffs',
    { ...LARGE, isPlayoffs: true },
    'Overall',
    'Overall',
  ],
  ['the final table is open after the season', { ...LARGE, isOffseason: true }, null, 'Final'],
  [
    'the playoffs open if they are pressed after the season',
    { ...LARGE, isOffseason: true },
    'Playoffs',
    'Playoffs',
  ],
  ['in a new season, the divisions replace the final table', LARGE, 'Final', 'Divisions'],
  [
    'the overall table is open after a season without playoffs',
    { ...LARGE, hasPlayoffs: false, isOffseason: true },
    null,
    'Overall',
  ],
])('%s', (_name, phase, pressed, shown) => expect(getOpenTab(phase, pressed)).toBe(shown))

test('tabs are only shown when there are at least two', () => {
  // Lists the names of the tabs whose flag is true, in the order of the returned object. An
  // `undefined` result becomes an empty list.
  const offered = (phase: typeof SMALL, arePlayoffsShown: boolean) =>
    Object.entries(tabsOffered(phase, arePlayoffsShown) ?? {}).flatMap(([name, isOffered]) =>
      isOffered ? [name] : [],
    )
  expect(offered(SMALL, true)).toEqual([])
  // With the playoffs hidden only the standings would be left, so no tabs are offered.
  expect(offered({ ...SMALL, hasPlayoffs: true }, false)).toEqual([])
  expect(offered({ ...SMALL, hasPlayoffs: true }, true)).toEqual(['standings', 'playoffs'])
  const over = { ...LARGE, isOffseason: true }
  expect(offered(over, true)).toEqual(['final', 'divisions', 'overall', 'playoffs'])
})
