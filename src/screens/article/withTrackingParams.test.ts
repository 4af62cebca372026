/*
 * Checks the address that withTrackingParams builds: which parameters it sets, keeps or replaces,
 * how it ends, and when staging swaps the site.
 */
import { withTrackingParams } from './withTrackingParams'

/**
 * Plain http, because the staging swap only matches addresses that start with "http:".
 */
const SITE = 'http://10.0.2.2:4100'
const view = { isStaging: false, siteSubsection: 'home', title: 'Who starts?' }

const paramsOf = (address: string) => Object.fromEntries(new URL(address).searchParams)

test('the address has parameters of the app, the user and the article', () => {
  // The address brings its own zone and title, which must be replaced, a page number, which must
  // stay, and a fragment, which must go. In the title, whitespace turns into underscores before
  // other characters are dropped, so the two spaces after the comma leave two underscores.
  const address = withTrackingParams('https://qor.test/news?page=2&zone=ads&title=Old#comments', {
    ...view,
    marketingCloudId: 'cloud 1',
    title: 'Start ’em,  sit ’em: week 7!',
  })
  expect(address).toMatch(/^https:\/\/qor\.test\/news\?[^#]*&remove_shell$/)
  expect(paramsOf(address)).toMatchObject({
    aid: '',
    deviceType: 'tablet',
    mcid: 'cloud 1',
    page: '2',
    siteSubsection: 'home',
    title: 'Start_em__sit_em_week_7',
    type: 'android',
    zone: 'article',
  })
})

test.each([
  ['an address without parameters', 'https://qor.test/a', /^https:\/\/qor\.test\/a\?/],
  [
    'an address that already has parameters',
    'https://qor.test/a?remove_shell&b=1',
    /\?b=1&[^?]*&remove_shell$/,
  ],
  ['an address with a question mark in its query', 'https://qor.test/a?q=who?', /\?q=who%3F&/],
  ['an empty address', '', /^$/],
])('adding tracking parameters to %s', (_name, address, decorated) => {
  expect(withTrackingParams(address, view)).toMatch(decorated)
})

test.each([
  ['in staging, the test site replaces the league’s site', true, `${SITE}/staging/news?`],
  ['outside staging, the league’s site stays', false, `${SITE}/news?`],
])('%s', (_name, isStaging, start) => {
  // Only the origin is swapped; the path "/news" follows it in both rows.
  const address = withTrackingParams(`${SITE}/news`, { ...view, isStaging })
  expect(address.startsWith(start)).toBe(true)
})
