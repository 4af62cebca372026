import { getOpenTab, tabsOffered } from './getOpenTab'
import type { StandingsTab } from './standings/standingsTabs'

const SMALL = {
  hasDivisions: false,
  hasPlayoffs: false,
  isOffseason: false,
  isPlayoffs: false,
}
const LARGE = { ...SMALL, hasDivisions: true, hasPlayoffs: true }

test.each<[string, typeof SMALL, StandingsTab | null, StandingsTab]>([
  ['a league without divisions', SMALL, null, 'Standings'],
  ['a pressed tab that the league no longer has', SMALL, 'Playoffs', 'Standings'],
  ['a league with divisions', LARGE, null, 'Divisions'],
  ['during the playoffs', { ...LARGE, isPlayoffs: true }, null, 'Playoffs'],
  ['another tab pressed during the playoffs', { ...LARGE, isPlayoffs: true }, 'Overall', 'Overall'],
  ['after the season', { ...LARGE, isOffseason: true }, null, 'Final'],
  [
    'the playoffs tab pressed after the season',
    { ...LARGE, isOffseason: true },
    'Playoffs',
    'Playoffs',
  ],
  ['a new season after the final table was pressed', LARGE, 'Final', 'Divisions'],
  [
    'after a season without playoffs',
    { ...LARGE, hasPlayoffs: false, isOffseason: true },
    null,
    'Overall',
  ],
])('the open tab: %s', (_name, phase, pressed, shown) =>
  expect(getOpenTab(phase, pressed)).toBe(shown),
)

test('tabs are only shown when there are at least two', () => {
  const offered = (phase: typeof SMALL, arePlayoffsShown: boolean) =>
    Object.entries(tabsOffered(phase, arePlayoffsShown) ?? {}).flatMap(([name, isOffered]) =>
      isOffered ? [name] : [],
    )
  expect(offered(SMALL, true)).toEqual([])
  expect(offered({ ...SMALL, hasPlayoffs: true }, false)).toEqual([])
  expect(offered({ ...SMALL, hasPlayoffs: true }, true)).toEqual(['standings', 'playoffs'])
  const over = { ...LARGE, isOffseason: true }
  expect(offered(over, true)).toEqual(['final', 'divisions', 'overall', 'playoffs'])
})
