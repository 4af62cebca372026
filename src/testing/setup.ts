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
  const { useContext } = jest.requireActual('react')
  return {
    ...navigation,
    useIsFocused: () => {
      const hasNavigator = Boolean(useContext(navigation.NavigationContainerRefContext))
      // biome-ignore lint/correctness/useHookAtTopLevel: a component never moves into or out of a navigator
      return hasNavigator ? navigation.useIsFocused() : true
    },
  }
})
