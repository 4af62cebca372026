/*
 * Checks that a function made by `keptView` computes its view again when a feature flag or the
 * language changes although its arguments stay equal, and that unchanged parts keep their
 * identity. Both tests switch the shared services themselves.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { keptView } from './keptView'

test('a view is computed again when a feature is switched on', async () => {
  const features = FeatureService.shared
  await features.start()
  const viewOf = keptView((name: string) => `${name}: ${features.isKeyEnabled('trades')}`)
  expect(viewOf('Trades')).toBe('Trades: false')
  await features.toggleKey('trades', true)
  expect(viewOf('Trades')).toBe('Trades: true')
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
  expect(viewOf(5)).toBe(english)
  await speak('es')
  expect(viewOf(5).title).toBe('Semana 5')
  // The Spanish run builds a new `{ week: 5 }`, but `keepUnchanged` hands back the equal object
  // from the English run.
  expect(viewOf(5).id).toBe(english.id)
})
