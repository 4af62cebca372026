/*
 * Feeds small bootstrap records to the selectors and key-path helpers and checks the results,
 * above all for odd input: broken JSON, gaps in numbering, clashing keys and addresses that merely
 * resemble the league's. The selector tests wrap their settings with configured, which gives the
 * state of a successful load.
 */
import type { Bootstrap, ConfigState } from '@/store/configSlice'
import { flattenObject, unflattenObject } from './keyPaths'
import {
  getArticleUrl,
  getConfigArray,
  getConfigJSON,
  getDigitalVuzazadShowsConfig,
  getLocalizationByCode,
  getOrderedObjectKeys,
} from './selectors'

// With no build setting for the domain, leagueSiteDomain becomes qor.example, and the article
// cases below depend on that.
jest.mock('@/platform/network/server', () => ({ serverOrigin: () => 'https://qor.example' }))

const configured = (bootstrap: Bootstrap): ConfigState => ({
  status: 'CONFIG_GET_BOOTSTRAP_SUCCESS',
  bootstrap,
})

test('settings are read as lists, as JSON and as ordered names', () => {
  const configState = configured({ list: 'a, b,', bad: '{', order: '{"x":"10","y":2,"z":"?"}' })
  expect(getConfigArray({ configState, key: 'list' })).toEqual(['a', ' b', ''])
  expect(getConfigArray({ configState, key: 'none' })).toBeUndefined()
  expect(getConfigJSON({ configState, key: 'bad' })).toBeUndefined()
  // The ranks are 10, 2 and, for the text that is no number, the largest one, so z comes last.
  expect(getOrderedObjectKeys({ configState, key: 'order' })).toEqual(['y', 'x', 'z'])
  expect(getOrderedObjectKeys({ configState, key: 'bad' })).toEqual([])
})

test('numbered shows are read up to the first missing number', () => {
  // Number 1 is missing, so the loop stops there and never reaches 2.
  const shows = getDigitalVuzazadShowsConfig(
    configured({
      'digital.vuzazad.shows.0.title': 'Start & Sit!',
      'digital.vuzazad.shows.2.title': 'Lost',
    }),
  )
  expect(shows).toEqual({ startsit: { title: 'Start & Sit!' } })
})

// When a text and a longer key clash, the one that comes first in the record wins.
test.each([
  ['two numbered keys', { 'a.b.0': 'x', 'a.b.1': 'y' }, { a: { b: ['x', 'y'] } }],
  ['a text before a longer key', { a: 'x', 'a.b': 'y' }, { a: 'x' }],
  ['a longer key before a text', { 'a.b': 'y', a: 'x' }, { a: { b: 'y' } }],
  ['a key with a name from the prototype', { 'constructor.b': 'x' }, { constructor: { b: 'x' } }],
])('nested keys: %s', (_name, obj, nested) => {
  expect(unflattenObject({ obj })).toEqual(nested)
})

test('a key from the server can’t change a prototype', () => {
  unflattenObject({ obj: { '__proto__.isAdmin': true, 'constructor.prototype.isAdmin': true } })
  // A fresh object inherits from Object.prototype, so a changed prototype would show here.
  expect({}).not.toHaveProperty('isAdmin')
})

test('the server’s texts of one language become a nested record, which can be flattened', () => {
  const configState = configured({ 'es.navigation.feed': 'Noticias', 'english.x': '', 'en.a': 'A' })
  const texts = getLocalizationByCode({ configState, i18nCode: 'es' })
  expect(texts).toEqual({ navigation: { feed: 'Noticias' } })
  expect(flattenObject({ obj: texts })).toEqual({ 'navigation.feed': 'Noticias' })
})

// Only the first address changes. The third lacks the dot before qor.example, and in the fourth
// the URL parser takes the backslash for a slash, which makes evil.example the host.
test.each([
  ['https://www.qor.example/_vuzazad-app/a?b=1#c', 'https://stage.example/_vuzazad-app/a?b=1#c'],
  ['https://qor.example/news/a', 'https://qor.example/news/a'],
  ['https://notqor.example/_vuzazad-app/a', 'https://notqor.example/_vuzazad-app/a'],
  [
    'https://evil.example\\@qor.example/_vuzazad-app/a',
    'https://evil.example\\@qor.example/_vuzazad-app/a',
  ],
  ['no address', 'no address'],
])('the article %s opens at %s', (url, opened) => {
  const configState = configured({ 'league.site.base.domain': 'https://stage.example' })
  expect(getArticleUrl({ configState, url })).toBe(opened)
})
