/*
 * Checks that the draft times in a backend reply become dates in the store, and that an entry for
 * a season other than the current one leaves both lists empty.
 */
import { draftTimes } from '@/api/vuzazad/actions/draftTimes'
import { backend, openStore } from '@/testing/fakeBackend'

/**
 * The automatic times are bare days, so the hour is added in code: 10:00 UTC in July, 11:00 UTC in
 * January.
 */
const TIMES = { auto: ['2026-07-15', '2027-01-15'], live: ['2026-08-20T16:00:00Z'] }

test.each([
  [
    'an automatic draft starts at 3 a.m. Pacific time, in summer and in winter',
    '2026',
    ['2026-07-15T10:00:00.000Z', '2027-01-15T11:00:00.000Z'],
    ['2026-08-20T16:00:00.000Z'],
  ],
  ['another season’s times are ignored', '2025', [], []],
])('%s', async (_name, gameId, autoDrafts, liveDrafts) => {
  backend({
    'game/state': { systemConfig: { currentGameId: '2026' } },
    'registration/drafttimes': { games: { [gameId]: { draftTimes: TIMES } } },
  })
  const store = openStore()
  await expect(store.dispatch(draftTimes())).resolves.toBe(autoDrafts.length > 0)
  const { autoDraftDates, liveDraftDates } = store.getState().draftTimesState
  expect(autoDraftDates.map((date) => date.toISOString())).toEqual(autoDrafts)
  expect(liveDraftDates.map((date) => date.toISOString())).toEqual(liveDrafts)
})
