/*
 * Pins down the week rules with a league that runs from week 1 to 17 and has its playoffs in weeks
 * 15 to 17.
 */
import { getPlayoffsOtherWeek, getPlayoffsSegmentWeek, isPlayoffs, viewableWeeks } from './weeks'

const league = {
  startWeek: 1,
  endWeek: 17,
  hasPlayoffs: true,
  playoffsStartWeek: 15,
  playoffsEndWeek: 17,
}
/**
 * The season counts as started here, because `isPlayoffs` is false without that, whatever the
 * week.
 */
const inWeek = (currentWeek?: number) => ({ currentWeek, isSeasonStarted: true })

// In week 9 the view ends before the playoffs, at 15 - 1 = 14; in week 16 it ends at the current
// week. The preseason row has no current week, so 1 is used: playoffs from week 1 don't start
// later than that, and the view runs to week 17.
test.each([
  ['before the playoffs', inWeek(9), league, [1, 14]],
  ['during the playoffs', inWeek(16), league, [1, 16]],
  ['when the final places are set', inWeek(16), { ...league, isFinalPlacesUpdated: true }, [1, 17]],
  ['after the playoffs', inWeek(18), league, [1, 17]],
  ['without playoffs', inWeek(9), { ...league, hasPlayoffs: false }, [1, 17]],
  ['in preseason, with playoffs from week 1', {}, { ...league, playoffsStartWeek: 1 }, [1, 17]],
  ['without settings', inWeek(9), undefined, [1, 1]],
])('viewable weeks %s', (_name, state, leagueSettings, [startWeek, endWeek]) => {
  expect(viewableWeeks({ leagueSettings, state })).toEqual({ startWeek, endWeek })
})

// For "two_championship" from week 15, week 15 lies before 17 - 1 = 16 and gives false, then 16
// gives 1 and 17 gives 2.
test.each([
  ['two', 15, [1, 2, 1]],
  ['two_championship', 15, [false, 1, 2]],
  ['two_championship', 17, [2]],
  ['one', 15, [false, false, false]],
])(
  'matchups of length "%s" in playoffs from week %d number their weeks %j',
  (playoffSegmentSize, playoffsStartWeek, positions) => {
    const leagueSettings = { ...league, playoffSegmentSize, playoffsStartWeek }
    expect(
      positions.map((_, index) =>
        getPlayoffsSegmentWeek({ leagueSettings, week: playoffsStartWeek + index }),
      ),
    ).toEqual(positions)
  },
)

// Weeks 15 and 16 form a pair. Week 17 opens another, whose second week would be 18, later than
// the current week 17, so the result is undefined.
test.each([
  [15, 15, undefined],
  [15, 16, 16],
  [16, 16, 15],
  [17, 17, undefined],
  [15, undefined, undefined],
])(
  'the other week of the matchup in week %p, when the current week is %p, is %p',
  (week, currentWeek, otherWeek) => {
    const leagueSettings = { ...league, playoffSegmentSize: 'two' }
    expect(getPlayoffsOtherWeek({ currentWeek, leagueSettings, week })).toBe(otherWeek)
  },
)

test('there are no playoffs before the season or when the final places are set', () => {
  const leagueSettings = league
  expect(isPlayoffs({ state: inWeek(15), leagueSettings })).toBe(true)
  expect(isPlayoffs({ state: { currentWeek: 15, isSeasonStarted: false }, leagueSettings })).toBe(
    false,
  )
  expect(
    isPlayoffs({ state: inWeek(15), leagueSettings: { ...league, isFinalPlacesUpdated: true } }),
  ).toBe(false)
})
