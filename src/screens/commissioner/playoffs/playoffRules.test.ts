/*
 * Checks how a playoff plan is split into form values, which teams and weeks are offered, and
 * which fields follow a change. The plans in the small catalogue are written as first week, last
 * week and number of teams, so `15-17-6` means weeks 15 to 17 with six teams.
 */
import { getNumPlayoffTeamsOptions, getPlayoffWeekOptions } from '@/domain/league/playoffPlan'
import type { LeagueSettings } from '@/domain/league/types'
import type { EditorProps } from '../frame/ofLeague'
import { shownValues } from '../frame/useEditor'
import { followPlayoffs, playoffValues } from './playoffRules'

/**
 * Uses each key as its own label, since the plan is read from the key.
 */
const plans = (...keys: string[]) => ({
  options: Object.fromEntries(keys.map((key) => [key, key])),
})

/**
 * Plans with one week per matchup and those with two are in separate lists. The keys `''` and `--`
 * hold no plan and must not turn up among the options.
 */
const catalogue = {
  playoffs: plans('', '--', '15-16-4', '14-17-4', '15-17-6', '17-17-2'),
  playoffsTwo: plans('14-17-4'),
} as unknown as EditorProps['catalogue']

const valuesOf = (settings: Partial<LeagueSettings>) => playoffValues(settings as LeagueSettings)

test('the number of teams decides which weeks are offered', () => {
  // Four teams occur in two plans but are offered once. The order is that in which the numbers
  // first appear: 4, 6, 2.
  expect(getNumPlayoffTeamsOptions(catalogue, 'one')).toEqual([
    { label: '4 Teams', value: '4' },
    { label: '6 Teams', value: '6' },
    { label: '2 Teams', value: '2' },
  ])
  const weeksOf = (teams: string) => getPlayoffWeekOptions(catalogue, 'one', teams)
  expect(weeksOf('4')).toEqual([
    { label: '15 & 16', value: '15-16' },
    { label: '14, 15, 16 & 17', value: '14-17' },
  ])
  expect(weeksOf('2')).toEqual([{ label: '17', value: '17-17' }])
  expect(weeksOf('0')).toEqual([])
})

// In the first row the two settings disagree: the length `two` makes `playoffsTwo` count, so the
// result is 4 teams although `playoffs` holds no plan. Without a known length, `playoffs` is read.
test.each([
  ['two-week matchups', { playoffSegmentSize: 'two', playoffs: '--', playoffsTwo: '14-17-4' }, '4'],
  ['no playoffs', { playoffSegmentSize: 'one', playoffs: '--' }, '0'],
  ['an unknown length of matchups', { playoffs: '15-17-6' }, '6'],
])('the number of playoff teams in a league with %s', (_name, settings, numPlayoffTeams) => {
  expect(valuesOf(settings)).toMatchObject({ numPlayoffTeams })
})

/**
 * The starting point of the table below: six teams, weeks 15 to 17, one week per matchup.
 */
const league = { playoffSegmentSize: 'one', playoffs: '15-17-6' }

// A row holds the user's change and the fields expected to come along with it. Two teams fit only
// the plan `17-17-2`, so choosing them moves both the start and the end to week 17.
test.each([
  [
    'another number of weeks per matchup switches the playoffs off',
    { playoffSegmentSize: 'two' },
    { numPlayoffTeams: '0', playoffStartWeek: '15', playoffEndWeek: '16' },
  ],
  [
    'another number of teams selects the first weeks offered for it',
    { numPlayoffTeams: '2' },
    { playoffSegmentSize: 'one', playoffStartWeek: '17', playoffEndWeek: '17' },
  ],
  [
    'without playoffs, the usual weeks are selected',
    { numPlayoffTeams: '0' },
    { playoffSegmentSize: 'one', playoffStartWeek: '15', playoffEndWeek: '16' },
  ],
  ['a tiebreaker changes nothing else', { weeklyTiebreaker: 'bench' }, {}],
])('%s', (_name, change, along) => {
  const shown = valuesOf(league)
  // A change here has one key, which is the field the user touched. The type allows for none,
  // hence the check of `field` below.
  const [field] = Object.keys(change) as (keyof typeof shown)[]
  expect(field && followPlayoffs(catalogue)(change, field, shown)).toEqual(along)
  // Lays the change and its followers over the old values, to show that the form ends up with
  // both.
  expect(shownValues(shown, { ...change, ...along })).toMatchObject({ ...change, ...along })
})
