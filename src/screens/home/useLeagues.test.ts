import { act, renderHook } from '@testing-library/react-native'
import { MINUTE } from '@/util/durations'
import { useLeagues } from './useLeagues'

jest.mock('@/platform/network/connectivity', () => ({
  currentConnection: async () => ({ isConnected: true }),
}))
jest.mock('@/platform/system/idle', () => ({ whenDrawn: async () => undefined }))
jest.useFakeTimers()

test('the sections below the leagues load again with each visit, but not while the user reads', async () => {
  const home = {
    areLeaguesKnown: true,
    isFocused: true,
    isSignedIn: true,
    lastLeagues: null,
    loadLeagueCards: jest.fn(async () => true),
    loadPlayoffs: jest.fn(async () => true),
    resetLastError: jest.fn(),
  }
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  const { rerender } = renderHook(useLeagues, { initialProps: home })
  await pass(1000)
  await pass(1000)
  await pass(5 * MINUTE)
  await pass(1000)
  expect(home.loadLeagueCards).toHaveBeenCalledTimes(2)
  expect(home.loadPlayoffs).toHaveBeenCalledTimes(1)
  rerender({ ...home, isFocused: false })
  rerender(home)
  await pass(1000)
  await pass(1000)
  expect(home.loadPlayoffs).toHaveBeenCalledTimes(2)
})
