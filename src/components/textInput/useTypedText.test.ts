/*
 * Checks who gets a kept text back, with a map in place of the browser's storage.
 */
import { userActions } from '@/store/actionTypes/user'
import { getStore } from '@/store/getStore'
import { keepTyped, readTyped } from './useTypedText'

/**
 * Jest moves `jest.mock` to the top, and its factory may only use outer variables whose names
 * begin with "mock".
 */
const mockTab = new Map<string, unknown>()
jest.mock('@/platform/storage/sessionStorage', () => ({
  SessionStorage: {
    get: (key: string) => mockTab.get(key),
    remove: (key: string) => mockTab.delete(key),
    set: (key: string, value: object) => mockTab.set(key, value),
  },
}))

/**
 * An empty id stands for nobody being signed in.
 */
const signIn = (userId: string) => {
  const vuzazad = { loginUser: { isUserLoggedIn: userId !== '', vuzazadUser: { userId } } }
  getStore().dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
}

test.each([
  ['comes back for the same user', 'ann', '', 'Owls'],
  ['comes back if it was typed before the sign-in', '', '', 'Owls'],
  ['isn’t shown to somebody else', 'bob', '', ''],
  ['doesn’t replace a text that it didn’t start from', 'ann', 'Hawks', 'Hawks'],
])('after a reload, a typed text %s', (_name, writer, first, shown) => {
  signIn(writer)
  // Kept with an empty `first`, which is why "Hawks" doesn't match it.
  keepTyped('teamName', 'Owls')
  signIn('ann')
  expect(readTyped('teamName', first)).toBe(shown)
})
