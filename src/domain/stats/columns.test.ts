import { COLUMNS } from './columns'

test('each figure has only one row in `COLUMNS`', () => {
  const rows = new Set<{ readonly id: number | string }>(Object.values(COLUMNS).flat())
  const ids = [...rows].map(({ id }) => String(id))
  expect(ids).toEqual([...new Set(ids)])
})
