/*
 * Checks how addresses end a sign-in and what is read from them. The tables run `isWayBack` and
 * `readCallback` on addresses built from the configured site, so they hold for whichever host is
 * set; the last test covers the query parser that `readCallback` relies on.
 */
import { leagueSite } from '@/config/environment/hosts'
import { isWayBack, parseQueryString, readCallback } from './signInEnd'

/**
 * Drops the path of `leagueSite`, to build addresses that share its host but lie outside its
 * pages.
 */
const HOST = new URL(leagueSite).origin
/**
 * `readCallback` needs all four values to be non-empty; the failing rows below spoil one each.
 */
const FIELDS = 'expiryTimestamp=1800000000&idp=ostrel&userId=viewer&uuid=1-2'

test.each([
  ['ends at an empty page', 'about:blank', true],
  ['ends at the league’s site', `${leagueSite}/?${FIELDS}`, true],
  ['ends at a page of the site', `${leagueSite}/news`, true],
  ['continues at a sign-in page on the same host', `${HOST}/api/v1/authenticate?a=1`, false],
  ['continues at a page that mentions the site', `https://tv.test/?next=${leagueSite}/`, false],
  ['continues at a host that starts like the site’s', `${HOST}.tv.test/league-site/`, false],
  ['continues without an address', '', false],
])('a sign-in %s', (_name, address, isOver) => expect(isWayBack(address)).toBe(isOver))

test.each([
  ['read from the site’s address', `${leagueSite}/?${FIELDS}`, 'viewer'],
  ['read from the app’s own link', `qorff://?${FIELDS}`, 'viewer'],
  ['not read from another site’s address', `https://tv.test/?${FIELDS}`, undefined],
  [
    'not accepted from another provider',
    `${leagueSite}/?${FIELDS.replace('ostrel', 'other')}`,
    undefined,
  ],
  ['not accepted with a value missing', `${leagueSite}/?${FIELDS.replace('1-2', '')}`, undefined],
  ['not read from a link to a screen', 'qorff://leagues/1/teams/2', undefined],
])('the signed-in user is %s', (_name, address, userId) =>
  expect(readCallback(address, { bridge_identifier: 'ostrel' })?.userId).toBe(userId),
)

test('a query is split at each "?", "&" and "=", but not decoded', () => {
  // The second "?" cuts off `next=1`, which leaves `idp` without a value; `1=2` keeps only the
  // part before its second "=".
  const address = 'https://tv.test/?userId=a+b%2F&uuid=1=2&idp?next=1'
  expect(parseQueryString(address)).toEqual({ idp: undefined, userId: 'a+b%2F', uuid: '1' })
  expect(parseQueryString('https://tv.test/')).toEqual({})
})
