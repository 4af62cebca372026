import { act, renderHook } from '@testing-library/react-native'
import { useProfile } from './useProfile'

test('a season that fails to load is only reported if it is still picked', async () => {
  const fail: (() => void)[] = []
  const load = async () => true
  const loads = {
    closeProfile: () => undefined,
    loadFilmRoom: load,
    loadGameLog: (_playerId: string, season: string) =>
      season === '2024'
        ? new Promise<boolean>((resolve) => fail.push(() => resolve(false)))
        : load(),
    loadProfile: load,
    refreshProfile: load,
    updateProfile: load,
  }
  const card = { isFocused: true, isOffline: false, playerId: '12' }
  const { result } = renderHook(() => useProfile(card, loads))
  const pick = (season: string) => act(async () => result.current.pickSeason(season))
  const failLate = () => act(async () => fail.pop()?.())

  await pick('2024')
  await pick('2023')
  await failLate()
  expect(result.current.failed.gameLog).toBeUndefined()

  await pick('2024')
  await failLate()
  expect(result.current.failed.gameLog).toBeDefined()
})
