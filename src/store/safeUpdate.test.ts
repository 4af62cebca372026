/*
 * Checks that `safeUpdate` creates the missing levels on the way to a `$set`, keeps what lies
 * beside the path and leaves the target unchanged.
 */
import safeUpdate from './safeUpdate'

const points = (pts: unknown) => ({ leagues: { 7: { teams: { 2: { pts: { $set: pts } } } } } })

test.each([
  ['a target that lacks every level', undefined, { leagues: { 7: { teams: { 2: { pts: 9 } } } } }],
  [
    'a target that has some, with its other entries',
    { status: 'a', leagues: { 7: { name: 'Aces' }, 8: {} } },
    { status: 'a', leagues: { 7: { name: 'Aces', teams: { 2: { pts: 9 } } }, 8: {} } },
  ],
])('builds the path in %s', (_name, target, updated) => {
  expect(safeUpdate(target, points(9))).toEqual(updated)
})

test('shares what lies beside the path and stores a list as it is', () => {
  const target = { leagues: { 8: { teams: {} } } }
  // The entry looks like a command itself, but it is part of the value, so it must be stored and
  // not carried out.
  const list = [{ $set: 1 }]
  const updated: Record<string, Record<string, unknown>> = safeUpdate(target, points(list))
  expect(updated.leagues?.['8']).toBe(target.leagues[8])
  expect(updated).toHaveProperty('leagues.7.teams.2.pts', list)
  expect(target).toEqual({ leagues: { 8: { teams: {} } } })
})
