/*
 * Tests `WebView` by sending it the events that the native view would send, since no real page
 * loads here. The tests cover the views for loading and errors, the recovery after a page's
 * process has ended, and the back button. For the latter, a real stack navigator surrounds the
 * page, and spied commands show when the web page itself would go back.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Text } from 'react-native'
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent'
import { closeOnBack } from '../system/browserHistory'
import { WebView } from './webView'

// The native module doesn't exist under Jest, so an empty one takes its place.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({ default: {} }))

/** The view around the text. Unless it lies over the page, it takes some of the page's height. */
const besidePage = (text: string) => screen.getByText(text).parent?.parent

test('views for loading and failed pages leave the page its whole height', () => {
  // Keeps warnings about the failed page out of the test's output.
  jest.spyOn(console, 'warn').mockReturnValue()
  render(
    <WebView
      renderError={() => <Text>No connection</Text>}
      renderLoading={() => <Text>Loading</Text>}
      source={{ uri: 'https://provider.test' }}
      testID="page"
    />,
  )
  expect(besidePage('Loading')).toHaveStyle({ position: 'absolute' })
  // `fireEvent` hands this object over as it is, so it brings the methods of a React event along
  // with the data.
  fireEvent(screen.getByTestId('page'), 'loadingError', {
    isDefaultPrevented: () => false,
    nativeEvent: {},
    persist: () => undefined,
  })
  expect(besidePage('No connection')).toHaveStyle({ position: 'absolute' })
})

const source = { uri: 'https://site.test' }
const Page = () => <WebView goesBack source={source} testID="page" />

test('if Android ends a page’s process, the page loads again in a new view', () => {
  render(<Page />)
  // Kept for comparison: loading again in the same view would leave this element in place, and the
  // test has to tell the two apart.
  const blank = screen.getByTestId('page')
  fireEvent(blank, 'renderProcessGone', { nativeEvent: { didCrash: false } })
  expect(screen.getByTestId('page')).not.toBe(blank)
})

// `Page` doesn't set `hidesErrorPages`. With that property, an error status replaces the page by
// the error view, as the 503 in the next test shows.
test('a form that the server sends with an error status stays in view', () => {
  render(<Page />)
  fireEvent(screen.getByTestId('page'), 'httpError', { nativeEvent: { statusCode: 403 } })
  expect(screen.getByTestId('page')).toBeVisible()
})

test.each([
  ['has crashed', 'renderProcessGone', { didCrash: true }],
  ['the server has sent with an error status', 'httpError', { statusCode: 503 }],
])('a page that %s shows an error until another page is opened', (_name, event, nativeEvent) => {
  const onError = jest.fn()
  const pageOf = (uri: string) => (
    <WebView
      hidesErrorPages
      onError={onError}
      renderError={(isOffline) => <Text>{isOffline ? 'No connection' : 'Failed'}</Text>}
      source={{ uri }}
      testID="page"
    />
  )
  const { rerender } = render(pageOf('https://site.test/one'))
  fireEvent(screen.getByTestId('page'), event, { nativeEvent })
  // The text is 'Failed' because `renderError` gets a false `isOffline`: neither a crash nor an
  // answer from the server means that there is no connection.
  expect(screen.getByText('Failed')).toBeVisible()
  expect(onError).toHaveBeenCalledTimes(1)
  // Only the address differs, and the component stays mounted, so the new `source` alone has to
  // end the error.
  rerender(pageOf('https://site.test/two'))
  expect(screen.getByTestId('page')).toBeVisible()
})

test('the back button closes what covers a page, then returns to the page before it', () => {
  const Stack = createStackNavigator()
  const navigation = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen component={Text} name="Home" />
        <Stack.Screen component={Page} name="Page" />
        <Stack.Screen component={Text} name="Team" />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // Replaces the command to the native view, so that its calls can be counted.
  const returnToLastPage = jest.spyOn(Commands, 'goBack').mockReturnValue()
  // The page reports with each load whether there is an earlier web page to return to.
  const openPage = (canGoBack: boolean) =>
    fireEvent(screen.getByTestId('page'), 'loadingStart', { nativeEvent: { canGoBack } })
  /** Returns the screen in view and the number of returns to an earlier web page. */
  const goBack = () => {
    act(() => void DeviceEventEmitter.emit('hardwareBackPress'))
    return [navigation.getCurrentRoute()?.name, returnToLastPage.mock.calls.length]
  }

  act(() => navigation.navigate('Page'))
  const closeFilm = jest.fn()
  // The film registers before the page reports that it can go back, but still has to be closed
  // first. `closeFilm` is a mock that removes nothing, so `removeFilm` is called by hand
  // afterwards.
  const removeFilm = closeOnBack(closeFilm)
  openPage(true)
  expect(goBack()).toEqual(['Page', 0])
  expect(closeFilm).toHaveBeenCalledTimes(1)
  removeFilm()
  // `Team` now covers the page, which could still go back. The first press must only leave `Team`,
  // so the count stays at 0, and the second returns to the earlier web page.
  act(() => navigation.navigate('Team'))
  expect(goBack()).toEqual(['Page', 0])
  expect(goBack()).toEqual(['Page', 1])
  // Without an earlier web page, the press is left to the navigator: it opens `Home`, and the
  // count stays at 1.
  openPage(false)
  expect(goBack()).toEqual(['Home', 1])
})
