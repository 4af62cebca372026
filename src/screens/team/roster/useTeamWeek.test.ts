/*
 * Checks when the hook asks for a team's week and what it reports meanwhile. A fake load leaves
 * its promises open, so that each test decides when a load ends and whether it worked. Props are
 * laid over one start state, which makes every case a change from the same focused team in week 5.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useTeamWeek } from './useTeamWeek'

const id = { leagueId: '7', season: '2031', teamId: '1', userId: '1', week: 5 }
const start = { changedAt: 0, id, isFocused: true, lineupMethod: null }

type Seen = Partial<Omit<Parameters<typeof useTeamWeek>[0], 'load'>>

const open = () => {
  const ends: ((hasWorked: boolean) => void)[] = []
  // Each call adds its resolver to the list, so the first load is number 0, the second number 1.
  const load = jest.fn((_manner: object) => new Promise<boolean>((end) => ends.push(end)))
  const { rerender, result } = renderHook(
    (seen: Seen) => useTeamWeek({ ...start, load, ...seen }),
    {
      initialProps: {},
    },
  )
  return {
    load,
    result,
    // Ends a load by its number, inside act so that the state set after the wait is applied before
    // the test goes on.
    end: (which: number, hasWorked = true) => act(async () => ends[which]?.(hasWorked)),
    /** Goes to another screen, and comes back to what is given. */
    comeBack: (seen: Seen) => {
      rerender({ isFocused: false })
      rerender(seen)
    },
    show: rerender,
  }
}

test('a week that is chosen in the middle of a load is loaded and waited for', async () => {
  const { end, load, result, show } = open()
  show({ id: { ...id, week: 6 } })
  expect(load).toHaveBeenCalledTimes(2)
  // Load 0 belongs to week 5, which is no longer the newest subject, so its end is ignored.
  await end(0)
  expect(result.current.isLoading).toBe(true)
  await end(1)
  expect(result.current.isLoading).toBe(false)
  // The first one again, while the other is under way.
  show({})
  expect(result.current.isLoading).toBe(true)
})

test('who has no team in the league is told of no failure', () => {
  const { load, result, show } = open()
  show({ id: { ...id, teamId: '' } })
  expect(result.current).toMatchObject({ hasFailed: false, isLoading: false })
  expect(load).toHaveBeenCalledTimes(1)
})

// The last column holds what load is called with after the return. The trade lies a minute ahead,
// since it must be later than the start of the first load.
test.each<[string, Seen, boolean, object[]]>([
  ['as it was', {}, true, []],
  ['after a trade', { changedAt: Date.now() + 60_000 }, true, [{ ttl: 0 }]],
  [
    'once the league sets its lineup',
    { lineupMethod: 'auto_optimize_lineup' },
    true,
    [{ animate: true, ttl: 0 }],
  ],
  ['after a failure', {}, false, [{}]],
  ['of another league', { id: { ...id, leagueId: '8' } }, true, [{}]],
])('who comes back to a team %s', async (_name, seen, hasWorked, loads) => {
  const { comeBack, end, load } = open()
  await end(0, hasWorked)
  // Forgets the first load, so that only calls made on the return are compared.
  load.mockClear()
  comeBack(seen)
  expect(load.mock.calls).toEqual(loads.map((manner) => [manner]))
})
