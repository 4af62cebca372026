import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { WebView } from './webView'

jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({ default: {} }))

/** A view in the page's column, where it takes half of the height unless it lies over the page. */
const besidePage = (text: string) => screen.getByText(text).parent?.parent

test('views for loading and failed pages leave the page its whole height', () => {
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
  fireEvent(screen.getByTestId('page'), 'loadingError', {
    isDefaultPrevented: () => false,
    nativeEvent: {},
    persist: () => undefined,
  })
  expect(besidePage('No connection')).toHaveStyle({ position: 'absolute' })
})
