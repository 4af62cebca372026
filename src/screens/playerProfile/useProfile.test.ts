/*
 * Runs the hook with fake loads to check when a card loads its profile, and which failures of a
 * season it reports. No test waits for the half second that a card must stay in focus, so a
 * profile load here can come from loadImmediate alone.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useProfile } from './useProfile'

const load = async () => true
const LOADS = {
  closeProfile: () => undefined,
  loadFilmRoom: load,
  loadGameLog: load,
  loadProfile: load,
  refreshProfile: load,
  updateProfile: load,
}
const card = { isFocused: true, isOffline: false, playerId: '12' }

test.each([
  ['waits until the user has stopped swiping', {}, 0],
  ['loads at once if asked to', { loadImmediate: true }, 1],
  ['never loads out of the middle', { isFocused: false, loadImmediate: true }, 0],
])('a card %s', async (_name, manner, loaded) => {
  const loadProfile = jest.fn(load)
  renderHook(() => useProfile({ ...card, ...manner }, { ...LOADS, loadProfile }))
  await act(async () => undefined)
  expect(loadProfile).toHaveBeenCalledTimes(loaded)
})

test('a season that fails to load is only reported if it is still picked', async () => {
  // Each load of 2024 stays pending and leaves a function here that makes it fail, so the test
  // chooses the moment. Other seasons load at once.
  const fail: (() => void)[] = []
  const loads = {
    ...LOADS,
    loadGameLog: (_playerId: string, season: string) =>
      season === '2024'
        ? new Promise<boolean>((resolve) => fail.push(() => resolve(false)))
        : load(),
  }
  const { result } = renderHook(() => useProfile(card, loads))
  const pick = (season: string) => act(async () => result.current.pickSeason(season))
  const failLate = () => act(async () => fail.pop()?.())

  await pick('2024')
  await pick('2023')
  await failLate()
  // The load of 2023 had become the newest one by the time 2024 failed, so the failure is dropped.
  expect(result.current.failed.gameLog).toBeUndefined()

  // Picking 2024 again starts a new load, because 2023 is the picked season by now. This time
  // nothing replaces it before it fails.
  await pick('2024')
  await failLate()
  expect(result.current.failed.gameLog).toBeDefined()
})
