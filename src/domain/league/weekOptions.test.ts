/*
 * Checks that the week options are cached for one language and translated again after a switch.
 */
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { weekOptions } from './weekOptions'

const speak = (lang: string) =>
  i18nService.initI18n({ lang, resources: langResources({ configState: { status: '' } }) })

test('the week options stay the same object until the language changes', async () => {
  const labels = () => weekOptions([1, 2], 2).map(({ label }) => label)
  await speak('en')
  expect(labels()).toEqual(['Week 1', 'Week 2 - Current'])
  // `toBe` compares identity although each call passes a new array, so the cache must match weeks
  // by content.
  expect(weekOptions([1, 2], 2)).toBe(weekOptions([1, 2], 2))
  await speak('es')
  expect(labels()).toEqual(['Semana 1', 'Semana 2 - Actual'])
})
