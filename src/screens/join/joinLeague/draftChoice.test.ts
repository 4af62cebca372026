import type { JoinableLeague } from '@/domain/league/types'
import { draftTimeOptions, firstChoice, withFormat } from './draftChoice'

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

test('a time is offered once, in the first league with room, and another day is named', () => {
  const options = draftTimeOptions([
    // Where it is written, the day isn't over yet; nearly everywhere else it is.
    league('late', '2026-09-01T23:30:00-12:00'),
    league('full', '2026-09-01T12:00:00Z', 10),
    league('first', '2026-09-01T12:00:00Z'),
    league('second', '2026-09-01T12:00:00Z'),
  ])
  expect(options.map(({ value }) => value)).toEqual(['', 'first', 'late'])
  expect(options[2]?.label).toMatch(/^Wed /)
})

test('the lobby takes no salary caps, and who has left it stays out', () => {
  const first = firstChoice(true)
  expect(first).toMatchObject({ urgencies: ['now', 'later'], urgency: 'now' })
  const salaryCap = withFormat(first, 'auction', true)
  expect(salaryCap).toMatchObject({ urgencies: ['later'], urgency: 'later' })
  expect(withFormat(salaryCap, 'standard', true)).toMatchObject({
    urgencies: ['now', 'later'],
    urgency: 'later',
  })
})
