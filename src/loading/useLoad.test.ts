/*
 * Checks when `useLoad` asks for data, how it asks and which status it shows. `open` renders the
 * hook for a screen on week 7 and logs each load as its week, plus "quietly" for one in the
 * background. Tests built on it act out what a user does, with `show`, `comeBack`, `moveOn` or
 * `lookOn`, and compare the log.
 */
import { act, renderHook } from '@testing-library/react-native'
import { pass } from '@/testing/steps'
import { MINUTE } from '@/util/durations'
import { seasonMoment } from './seasonMoment'
import { type Freshness, useLoad } from './useLoad'

/** In ms. Long enough for the screen to be drawn. */
const FRAME = 50

/**
 * An endless `maxAge` also makes `useLoad` ignore kickoffs and `changes`, not only age.
 */
const HELD = { maxAge: Number.POSITIVE_INFINITY }
const FOR_A_MINUTE = { maxAge: MINUTE }

interface Seen {
  readonly change?: number
  readonly isShown?: boolean
  readonly week?: number
}

const open = async (freshness: Freshness) => {
  const loads: string[] = []
  // Read at each load, so `break` and `mend` work without a redraw.
  let hasWorked = true
  const { rerender, result } = renderHook(
    ({ change = 0, isShown = true, week = 7 }: Seen) =>
      useLoad(
        isShown,
        async (manner) => {
          loads.push(`${week}${manner.quietly ? ' quietly' : ''}`)
          return hasWorked
        },
        [week],
        { ...freshness, changes: [change] },
      ),
    { initialProps: {} },
  )
  // Props left out go back to their defaults, so a test on week 8 must name it every time.
  const show = async (seen: Seen) => {
    rerender(seen)
    await pass(FRAME)
  }
  await show({})
  return {
    loads,
    result,
    show,
    // Another week is set while the screen is hidden, so its load starts only on return.
    comeBack: async (after: number, seen: Seen = {}) => {
      await show({ ...seen, isShown: false })
      jest.advanceTimersByTime(after)
      await show(seen)
    },
    break: () => {
      hasWorked = false
    },
    mend: () => {
      hasWorked = true
    },
  }
}

type Look = (screen: Awaited<ReturnType<typeof open>>) => Promise<void>

const moveOn: Look = ({ show }) => {
  act(() => seasonMoment.set(seasonMoment.get() + 1))
  return show({})
}

/** Stays on the screen for ten minutes. */
const lookOn: Look = async ({ show }) => {
  // The frame after each half lets the background update end before the next one is due.
  for (const _half of [1, 2]) {
    await pass(5 * MINUTE)
    await show({})
  }
}

// The last column lists the loads after the first one. An age equal to `maxAge` counts as old, so
// coming back after a full minute loads again. Polling stops out of view, so eleven minutes away
// give one load where ten in view give two.
test.each<[string, Freshness, Look, string[]]>([
  ['comes back soon', FOR_A_MINUTE, ({ comeBack }) => comeBack(1000), []],
  ['comes back late', FOR_A_MINUTE, ({ comeBack }) => comeBack(MINUTE), ['7 quietly']],
  ['comes back to data that is always reloaded', {}, ({ comeBack }) => comeBack(1), ['7 quietly']],
  ['comes back to another week', HELD, ({ comeBack }) => comeBack(1, { week: 8 }), ['8']],
  ['sees a kickoff', FOR_A_MINUTE, moveOn, ['7 quietly']],
  ['stays on the screen for ten minutes', FOR_A_MINUTE, lookOn, ['7 quietly', '7 quietly']],
  [
    'is away for eleven minutes',
    FOR_A_MINUTE,
    ({ comeBack }) => comeBack(11 * MINUTE),
    ['7 quietly'],
  ],
  ['stays on a screen that keeps its data for an hour', { maxAge: 60 * MINUTE }, lookOn, []],
  ['sees `changes` change', FOR_A_MINUTE, ({ show }) => show({ change: 1 }), ['7 quietly']],
  [
    'keeps using a screen that loads it only once',
    HELD,
    async (screen) => {
      await moveOn(screen)
      await lookOn(screen)
      await screen.comeBack(60 * MINUTE)
    },
    [],
  ],
])('whether data is loaded again when the user %s', async (_name, freshness, look, expected) => {
  const screen = await open(freshness)
  // Empties the same array that `load` writes to, so that only later loads are compared below.
  expect(screen.loads.splice(0)).toEqual(['7'])
  await look(screen)
  expect(screen.loads).toEqual(expected)
  expect(screen.result.current.status).toBe('loaded')
})

test('a failed load is tried again when the screen comes back', async () => {
  const screen = await open(FOR_A_MINUTE)
  screen.break()
  await screen.comeBack(MINUTE)
  expect(screen.result.current.status).toBe('failed')
  await screen.comeBack(1)
  await screen.comeBack(1, { week: 8 })
  // Week 8 has never loaded, so its second try isn't quiet either, unlike week 7's, which has old
  // data to show.
  await screen.comeBack(1, { week: 8 })
  expect(screen.loads).toEqual(['7', '7 quietly', '7 quietly', '8', '8'])
})

test('the screen keeps its data if the update after five minutes in view fails', async () => {
  const screen = await open(FOR_A_MINUTE)
  screen.break()
  await lookOn(screen)
  // Failed updates by timer keep the status, so the next try comes after five minutes instead of
  // 30 seconds.
  expect(screen.loads).toEqual(['7', '7 quietly', '7 quietly'])
  expect(screen.result.current.status).toBe('loaded')
})

test('an update that fails after a kickoff is repeated half a minute later', async () => {
  const screen = await open(FOR_A_MINUTE)
  screen.break()
  await moveOn(screen)
  expect(screen.result.current.status).toBe('failed')
  screen.mend()
  await pass(30_000 + FRAME)
  expect(screen.loads).toEqual(['7', '7 quietly', '7 quietly'])
  expect(screen.result.current.status).toBe('loaded')
})

test('an update that works like the last one doesn’t redraw the screen', async () => {
  const { loads, result } = await open(FOR_A_MINUTE)
  const before = result.current
  before.update()
  await pass(FRAME)
  expect(loads).toEqual(['7', '7 quietly'])
  // The hook returns a new object each time it runs, so the same object means no redraw.
  expect(result.current).toBe(before)
})

test('a reply that comes after another week was chosen is ignored', async () => {
  // Collects the resolvers in the order of the loads: `ends[0]` is for week 7, `ends[1]` for week
  // 8.
  const ends: ((hasWorked: boolean) => void)[] = []
  const { rerender, result } = renderHook(
    ({ week }: { readonly week: number }) =>
      useLoad(true, () => new Promise((end) => ends.push(end)), [week]),
    { initialProps: { week: 7 } },
  )
  rerender({ week: 8 })
  await act(async () => ends[0]?.(true))
  expect(result.current.status).toBe('loading')
  await act(async () => ends[1]?.(false))
  expect(result.current.status).toBe('failed')
})

test('data in the store shows at once, and is updated in the background', async () => {
  const { loads, result, show } = await open({ ...FOR_A_MINUTE, isKnown: true })
  await show({ week: 8 })
  expect(result.current.status).toBe('loaded')
  // Without `isKnown`, a new week would load in the foreground, with the status 'loading' until it
  // ends.
  expect(loads).toEqual(['7 quietly', '8 quietly'])
})
