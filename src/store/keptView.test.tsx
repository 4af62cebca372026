/*
 * Checks `keptView` inside a rendered screen: switching a feature on must both draw the screen
 * again and get past the memoised text. The second test needs no screen and covers a change of
 * language.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { FeatureService } from '@/config/features/FeatureService'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keptView } from './keptView'

test('an open screen follows a feature that is switched on, even in what it remembers', async () => {
  const features = FeatureService.shared
  await features.start()
  const getText = keptView((name: string) => `${name}: ${features.isKeyEnabled('trades')}`)
  // The component has no props, state or subscription of its own, so the redraw has to come from
  // `withNavigationFocus`.
  const Screen = withNavigationFocus(() => <Text>{getText('Trades')}</Text>)
  render(<Screen />)
  expect(screen.getByText('Trades: false')).toBeOnTheScreen()
  // `act` lets React finish the updates that the switch causes before the text is looked up.
  await act(() => features.toggleKey('trades', true))
  expect(screen.getByText('Trades: true')).toBeOnTheScreen()
})

const speak = (lang: string) =>
  i18nService.initI18n({ lang, resources: langResources({ configState: undefined }) })

test('a view is computed again in a new language, and keeps the parts without texts', async () => {
  await speak('en')
  const viewOf = keptView((week: number) => ({
    id: { week },
    title: i18nService.t('global.weekNumber', { week }),
  }))
  const english = viewOf(5)
  // Week, language and flag count are the same as before, so the memoised object itself comes
  // back.
  expect(viewOf(5)).toBe(english)
  await speak('es')
  expect(viewOf(5).title).toBe('Semana 5')
  expect(viewOf(5).id).toBe(english.id)
})
