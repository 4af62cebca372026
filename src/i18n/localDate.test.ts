/*
 * Checks `localDate` in English and Spanish against one afternoon in December. The language is
 * switched on the shared `i18nService`, which `localDate` reads at each call.
 */
import { i18nService } from './i18nService'
import { langResources } from './langResources'
import { localDate } from './localDate'

/**
 * The first call sets the texts; later ones just switch the language.
 */
const speak = (lang: string) =>
  i18nService.initI18n({ lang, resources: langResources({ configState: undefined }) })

// A Tuesday, in the device's time zone.
const KICKOFF = new Date(2026, 11, 1, 13, 5)

// In Spanish, "MMMM d, yyyy" first becomes "d 'de' MMMM 'de' yyyy". A short month, MMM, gets plain
// spaces instead of "de".
test.each([
  ['EEE h:mma', 'Tue 1:05PM', 'mar 1:05PM'],
  ['EEEE, MMM d', 'Tuesday, Dec 1', 'martes, 1 dic'],
  ['EEEE, MMMM d', 'Tuesday, December 1', 'martes, 1 de diciembre'],
  ["EEEE, MMM. d 'at' h:mm a", 'Tuesday, Dec. 1 at 1:05 PM', 'martes, 1 dic, 1:05 PM'],
  ['MMM dd, h:mm a', 'Dec 01, 1:05 PM', '01 dic, 1:05 PM'],
  ['MMMM d, yyyy', 'December 1, 2026', '1 de diciembre de 2026'],
  ['EEEE, MMM d, yyyy', 'Tuesday, Dec 1, 2026', 'martes, 1 dic 2026'],
])('%s', async (pattern, english, spanish) => {
  await speak('en')
  expect(localDate(KICKOFF, pattern)).toBe(english)
  await speak('es')
  expect(localDate(KICKOFF, pattern)).toBe(spanish)
})

test('a missing date is an empty text', () => expect(localDate(undefined, 'MMM d')).toBe(''))
