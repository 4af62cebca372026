/*
 * Checks `isOwnPage` with a new store's state, in which the configuration names just one page.
 */
import { leagueSite } from '@/config/environment/hosts'
import { createVuzazadStore } from '@/store/getStore'
import { isOwnPage } from './isOwnPage'

const { configState, debugState } = createVuzazadStore().getState()
/**
 * Only the query may differ from this address: "/about?from=app" passes, while "/sign-in" on the
 * same host doesn't.
 */
const named = { 'nielsen.dtvr.url': 'https://measuring.test/about' }
const state = { configState: { ...configState, bootstrap: named }, debugState }

test.each([
  ['a page of the league’s site', `${leagueSite}/news?a=1`, true],
  ['a page that the configuration names', 'https://measuring.test/about?from=app', true],
  [
    'a page that the configuration doesn’t name, on a site where it names another one',
    'https://measuring.test/sign-in',
    false,
  ],
  ['a foreign page', 'https://sign-in.test/', false],
  [
    'a foreign page with the league’s address in its query',
    `https://sign-in.test/?${leagueSite}`,
    false,
  ],
  ['a script', 'javascript:alert(1)', false],
])('whether %s may open inside the app', (_name, url, isOwn) =>
  expect(isOwnPage(url, state)).toBe(isOwn),
)
