/*
 * Checks when ticked ids are restored and when they are forgotten, with a map as the session
 * storage.
 */
import { act, renderHook } from '@testing-library/react-native'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { useKeptIds } from './useKeptIds'

/**
 * Jest moves `jest.mock` above the imports and rejects outside variables in its factory unless
 * their names begin with `mock`.
 */
const mockTab = new Map<string, unknown>()
jest.mock('@/platform/storage/sessionStorage', () => ({
  SessionStorage: {
    get: (key: string) => mockTab.get(key),
    remove: (key: string) => mockTab.delete(key),
    set: (key: string, value: object) => mockTab.set(key, value),
  },
}))

const open = (leagueId: string) => {
  getStore().dispatch(setLeagueId(leagueId))
  return renderHook(() => useKeptIds('drops', []))
}

test('ticked players survive a reload, but aren’t ticked in another league or a new visit', () => {
  const { result } = open('1')
  act(() => result.current[1](['7', '9']))

  // A reload doesn't unmount the screen.
  const elsewhere = open('2')
  // The league's id is part of the storage key, so the ids ticked in league 1 aren't found here.
  expect(elsewhere.result.current[0]).toEqual([])
  elsewhere.unmount()
  const reloaded = open('1')
  expect(reloaded.result.current[0]).toEqual(['7', '9'])

  // Unmounting runs the hook's clean-up, which empties the stored entry, so the next visit starts
  // from `[]` again.
  reloaded.unmount()
  expect(open('1').result.current[0]).toEqual([])
})
