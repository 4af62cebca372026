import { HOUR } from '@/util/durations'
import { createSeason } from '../../season/season'
import { outcome } from '../../testing/outcome'
import { createLeagues } from '../leagues'
import { FOUNDER } from '../owners'
import { draftTimes } from './draftTimes'

const { userId } = FOUNDER

/** A new league with ten teams of fifteen players, and its commissioner's edits. */
const open = (rules: Readonly<Record<string, string>>) => {
  const season = createSeason({ clock: () => Date.UTC(2026, 9, 25, 22) })
  const leagues = createLeagues(season)
  const league = leagues.createLeague({ name: 'Last Minute', userId })
  Object.assign(league.settings, rules)
  const { firstKickoff } = season.week(league.calendar.startWeek)
  const edit = (name: string, value: string) => {
    const act = { leagueId: league.id, userId }
    return outcome(() => leagues.editSettings({ ...act, edits: new Map([[name, value]]) }))
  }
  return { edit, firstKickoff, league, leagues, season }
}

test.each([
  ['a live draft of 150 picks', { draftType: 'live', draftPickTime: '90' }, 3.75],
  ['a quicker one', { draftType: 'live', draftPickTime: '30' }, 1.25],
  ['a salary-cap draft', { draftType: 'live', draftFormat: 'auction' }, 4.17],
])('%s must begin early enough to end before the first games', (_name, rules, hours) => {
  const { edit, firstKickoff, league, leagues, season } = open(rules)
  const accepted = draftTimes(season.now()).live.filter(
    (time) => edit('draftDateAndTime', time) === 'done',
  )
  const last = Date.parse(accepted.at(-1) ?? '')
  const spare = (firstKickoff - last) / HOUR
  expect(spare).toBeGreaterThan(hours)
  expect(spare).toBeLessThan(hours + 1.01)
  // The app offers the times before this one.
  const { maxDraftDateTime } = leagues.settings(league.id)
  expect(Date.parse(String(maxDraftDateTime)) - last).toBeGreaterThan(0)
})
