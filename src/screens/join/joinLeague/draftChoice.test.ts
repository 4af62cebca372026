/*
 * Checks the rules of the draft choice without rendering: which times are offered, and how format
 * and urgency depend on each other.
 */
import type { JoinableLeague } from '@/domain/league/types'
import { draftTimeOptions, firstChoice, withFormat } from './draftChoice'

/**
 * With 4 of 10 teams by default, a league has room unless a test says otherwise.
 */
const league = (id: string, draftDateTime: string, numTeams = 4): JoinableLeague => ({
  draftDateTime,
  draftFormat: 'standard',
  draftType: 'live',
  id,
  maxTeams: 10,
  name: id,
  note: '',
  numTeams,
  positions: {},
  scoring: {},
})

test('full leagues and repeated times are left out; a time on another day has its weekday', () => {
  const options = draftTimeOptions([
    // September 1 in its own time zone, September 2 almost everywhere else.
    league('late', '2026-09-01T23:30:00-12:00'),
    league('full', '2026-09-01T12:00:00Z', 10),
    league('first', '2026-09-01T12:00:00Z'),
    league('second', '2026-09-01T12:00:00Z'),
  ])
  // The empty value is the prompt to choose a time. `second` repeats the time of `first`, and
  // `full` has 10 of 10 teams.
  expect(options.map(({ value }) => value)).toEqual(['', 'first', 'late'])
  expect(options[2]?.label).toMatch(/^Wed /)
})

test('a salary-cap draft can only be "later", which stays chosen when the format changes', () => {
  const first = firstChoice(true)
  expect(first).toMatchObject({ urgencies: ['now', 'later'], urgency: 'now' })
  const salaryCap = withFormat(first, 'auction', true)
  expect(salaryCap).toMatchObject({ urgencies: ['later'], urgency: 'later' })
  // "now" is offered again, but `withFormat` keeps the held urgency as long as the format allows
  // it.
  expect(withFormat(salaryCap, 'standard', true)).toMatchObject({
    urgencies: ['now', 'later'],
    urgency: 'later',
  })
})
