/*
 * Runs `useLeagues` with stubbed loads and moves time and focus by hand. Taking the focus away and
 * giving it back stands for a new visit to home.
 */
import { renderHook } from '@testing-library/react-native'
import { pass, settle } from '@/testing/steps'
import { MINUTE } from '@/util/durations'
import { useLeagues } from './useLeagues'

jest.mock('@/platform/network/connectivity', () => ({
  currentConnection: async () => ({ isConnected: true }),
}))
jest.mock('@/platform/system/idle', () => ({ whenDrawn: async () => undefined }))

const anyHome = () => ({
  areLeaguesKnown: true,
  isFocused: true,
  isSignedIn: true,
  lastLeagues: null,
  loadLeagueCards: jest.fn(async () => true),
  loadPlayoffs: jest.fn(async () => true),
  resetLastError: jest.fn(),
})

test('each visit to home runs `loadPlayoffs` again, but automatic updates don’t', async () => {
  const home = anyHome()
  const { rerender } = renderHook(useLeagues, { initialProps: home })
  await settle()
  await settle()
  await pass(5 * MINUTE)
  await settle()
  // One load comes from the visit and one from the automatic update within the five minutes; the
  // playoffs were loaded by the visit alone.
  expect(home.loadLeagueCards).toHaveBeenCalledTimes(2)
  expect(home.loadPlayoffs).toHaveBeenCalledTimes(1)
  rerender({ ...home, isFocused: false })
  rerender(home)
  await settle()
  await settle()
  expect(home.loadPlayoffs).toHaveBeenCalledTimes(2)
})

test('an old failure to load the playoffs, which comes after a newer success, doesn’t count', async () => {
  const home = anyHome()
  let answerFirst = (_hasWorked: boolean): void => undefined
  // Keeps the first load open until the test answers it, while the second visit's load succeeds at
  // once through the default mock.
  home.loadPlayoffs.mockReturnValueOnce(
    new Promise((resolve) => {
      answerFirst = resolve
    }),
  )
  const { rerender, result } = renderHook(useLeagues, { initialProps: home })
  await settle()
  await settle()
  rerender({ ...home, isFocused: false })
  rerender(home)
  await settle()
  await settle()
  expect(home.loadPlayoffs).toHaveBeenCalledTimes(2)
  // The first load fails only now, after the newer one has succeeded, so its result is out of
  // date.
  answerFirst(false)
  await settle()
  expect(result.current.haveFailed).toBe(false)
})
