// Jest runs this before each test file.

// Requests fail unless the test answers them, mostly with `backend` from `fakeBackend.ts`.
globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'))

jest.mock('@/platform/network/http', () => {
  const http = jest.requireActual('@/platform/network/http')
  return { ...http, httpRequest: jest.fn(http.httpRequest) }
})
jest.mock('@/platform/network/webSocket')
jest.mock('@/platform/views/dialog')

// A screen without a navigator counts as in view.
jest.mock('@react-navigation/native', () => {
  const navigation = jest.requireActual('@react-navigation/native')
  const { useContext, useEffect } = jest.requireActual('react')
  const useHasNavigator = () => Boolean(useContext(navigation.NavigationContainerRefContext))
  // A component never moves into or out of a navigator, so it always calls the same hooks.
  return {
    ...navigation,
    useFocusEffect: (effect: () => () => void) =>
      (useHasNavigator() ? navigation.useFocusEffect : useEffect)(effect),
    useIsFocused: () => (useHasNavigator() ? navigation.useIsFocused : () => true)(),
  }
})
