/*
 * Checks the order in which `findCaptions` falls back, using a mocked app language and captions
 * whose id is their language; "es" finds "es-MX" because only the beginning is compared.
 */
import { i18nService } from '@/i18n/i18nService'
import { findCaptions } from './findCaptions'

const captionsIn = (language: string) => ({ id: language, label: language, language })

test.each([
  ['the app’s language', 'es', ['en', 'es-MX'], 'es-MX'],
  ['English if the app’s language is missing', 'es', ['fr', 'en'], 'en'],
  ['the first offered language if English is missing, too', 'es', ['fr', 'de'], 'fr'],
])('captions begin in %s', (_name, language, offered, found) => {
  jest.spyOn(i18nService, 'language').mockReturnValue(language)
  expect(findCaptions(offered.map(captionsIn))?.id).toBe(found)
})
