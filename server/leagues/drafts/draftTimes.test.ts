/*
 * Checks which times are offered for live drafts, which of them a league accepts before its first
 * games, and in which week new leagues start. Seasons run on a clock that the tests set, so the
 * results don't depend on the day of the run.
 */
import { HOUR, SECOND } from '@/util/durations'
import { readMoment } from '../../season/calendar'
import { createSeason } from '../../season/season'
import { outcome } from '../../testing/outcome'
import { createLeagues } from '../leagues'
import { FOUNDER } from '../owners'
import { weeksToStart } from '../settings/rules/options'
import { draftTimes } from './draftTimes'

const { userId } = FOUNDER

const inNewYork = new Intl.DateTimeFormat('en-US', {
  ...{ day: 'numeric', hour: 'numeric', month: 'short' },
  timeZone: 'America/New_York',
})

// Both moments are 11:30 PM in New York, when it is already the next day in UTC. Counting days in
// UTC would shift the first and last times by a day.
test.each([
  ['October', '2026-10-25T03:30:00Z', 'Oct 25, 11 AM', 'Nov 7, 10 PM'],
  ['March', '2027-03-08T04:30:00Z', 'Mar 8, 11 AM', 'Mar 21, 10 PM'],
])(
  'live drafts can begin until 10 PM in New York before and after the clocks change in %s',
  (_name, now, first, last) => {
    const times = draftTimes(Date.parse(now)).live.map((time) => inNewYork.format(Date.parse(time)))
    expect([times[0], times.at(-1)]).toEqual([first, last])
    expect(times.filter((time) => time.endsWith(', 10 PM'))).toHaveLength(14)
    // Fourteen days with twelve hours each, 11 AM to 10 PM, make 168 different times; a repeated
    // hour would make the set smaller.
    expect(new Set(times).size).toBe(14 * 12)
  },
)

/** A new league with ten teams of fifteen players, and its commissioner's edits. */
const open = (rules: Readonly<Record<string, string>>) => {
  // Months count from 0, so this is October 25, 6 PM in New York.
  const season = createSeason({ clock: () => Date.UTC(2026, 9, 25, 22) })
  const leagues = createLeagues(season)
  const league = leagues.createLeague({ name: 'Last Minute', userId })
  Object.assign(league.settings, rules)
  const { firstKickoff } = season.week(league.calendar.startWeek)
  const edit = (name: string, value: string) => {
    const act = { leagueId: league.id, userId }
    return outcome(() => leagues.editSettings({ ...act, edits: new Map([[name, value]]) }))
  }
  return { edit, firstKickoff, season }
}

// The hours are 150 picks times the clock: 150 × 90 s is 13,500 s, or 3.75 hours. The auction's
// 4.17 come from 100 s for each player.
test.each([
  ['a live draft of 150 picks', { draftType: 'live', draftPickTime: '90' }, 3.75],
  ['a quicker one', { draftType: 'live', draftPickTime: '30' }, 1.25],
  ['a salary-cap draft', { draftType: 'live', draftFormat: 'auction' }, 4.17],
])('%s must begin early enough to end before the first games', (_name, rules, hours) => {
  const { edit, firstKickoff, season } = open(rules)
  const accepted = draftTimes(season.now()).live.filter(
    (time) => edit('draftDateAndTime', time) === 'done',
  )
  const last = Date.parse(accepted.at(-1) ?? '')
  const spare = (firstKickoff - last) / HOUR
  expect(spare).toBeGreaterThan(hours)
  // Offered times on a day are an hour apart, so the last accepted one should be less than an hour
  // before the limit. For 3.75 hours, the spare time must lie between 3.75 and 4.76.
  expect(spare).toBeLessThan(hours + 1.01)
})

test.each([
  ['standard', 8],
  ['auction', 9],
])(
  'an instant draft (%s) 3.5 hours before the games of week 8 leads to a start in week %i',
  (format, startWeek) => {
    // The kickoff is known once the season exists, so the clock is an object that can be moved
    // afterwards.
    const clock = { now: 0 }
    const season = createSeason({ clock: () => clock.now })
    const leagues = createLeagues(season)
    clock.now = season.week(8).firstKickoff - 3.5 * HOUR
    const wait = () => leagues.drafts.instant.wait(FOUNDER, format).leagueId
    // Asks again every ten seconds of the test's time until the wait yields a league.
    while (!wait()) clock.now += 10 * SECOND
    expect(leagues.league(wait() ?? '').calendar.startWeek).toBe(startWeek)
  },
)

test.each([
  ['1 Tuesday 12:00', 1, 1],
  // An offline draft is still possible, but no live one.
  ['1 Thursday 12:00', 1, 2],
  ['1 Thursday 20:15', 2, 2],
  ['7 Thursday 20:00', 7, 8],
  ['7 Sunday 12:00', 8, 8],
])('on %s, leagues can start in week %i, and new ones do in week %i', (now, earliest, usual) => {
  const start = readMoment(now)
  const [hours = 0, minutes = 0] = start.time.split(':').map(Number)
  const season = createSeason({ clock: () => Date.UTC(2026, 9, 25, hours, minutes), start })
  const league = createLeagues(season).createLeague({ name: 'Just in Time', userId })
  expect([weeksToStart(season)[0], league.calendar.startWeek]).toEqual([earliest, usual])
})
