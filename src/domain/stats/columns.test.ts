/*
 * Checks that no two row objects in the table have the same id; an object reused by several groups
 * counts once.
 */
import { COLUMNS } from './columns'

test('groups of `COLUMNS` that share a figure use the same row for it', () => {
  const rows = new Set<{ readonly id: number | string }>(Object.values(COLUMNS).flat())
  const ids = [...rows].map(({ id }) => String(id))
  expect(ids).toEqual([...new Set(ids)])
})
