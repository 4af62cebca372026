/*
 * Checks that a class component with no language hook of its own shows the new texts at once, as
 * long as it is wrapped in `withNavigationFocus` and in focus.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Component } from 'react'
import { Text } from 'react-native'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { i18nService } from './i18nService'
import { langResources } from './langResources'

class BaseWaiversScreen extends Component<FocusProps> {
  /**
   * Refuses redraws out of focus, so the text can change only if the wrapper redraws the screen
   * while `isFocused` is true.
   */
  override shouldComponentUpdate(next: FocusProps) {
    return next.isFocused
  }

  override render() {
    return <Text>{i18nService.t('waiversScreen.pending')}</Text>
  }
}

const WaiversScreen = withNavigationFocus(BaseWaiversScreen)

test('the screen in view follows a change of language at once', async () => {
  const resources = langResources({ configState: undefined })
  await i18nService.initI18n({ lang: 'en', resources })
  render(<WaiversScreen />)
  expect(screen.getByText('Pending')).toBeOnTheScreen()
  await act(() => i18nService.initI18n({ lang: 'es', resources }))
  expect(screen.getByText('Pendientes')).toBeOnTheScreen()
})
