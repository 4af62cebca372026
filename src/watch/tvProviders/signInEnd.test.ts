import { leagueSite } from '@/config/environment/hosts'
import { isWayBack, parseQueryString, readCallback } from './signInEnd'

const HOST = new URL(leagueSite).origin
const FIELDS = 'expiryTimestamp=1800000000&idp=ostrel&userId=viewer&uuid=1-2'

test.each([
  ['an empty page', 'about:blank', true],
  ['the league’s site', `${leagueSite}/?${FIELDS}`, true],
  ['a page of the site', `${leagueSite}/news`, true],
  ['a sign-in page on the same host', `${HOST}/api/v1/authenticate?a=1`, false],
  ['a page that mentions the site', `https://tv.test/?next=${leagueSite}/`, false],
  ['a host that starts like the site’s', `${HOST}.tv.test/league-site/`, false],
  ['no address', '', false],
])('whether a sign-in is over at %s', (_name, address, isOver) =>
  expect(isWayBack(address)).toBe(isOver),
)

test.each([
  ['the site', `${leagueSite}/?${FIELDS}`, 'viewer'],
  ['the app’s own link', `qorff://?${FIELDS}`, 'viewer'],
  ['another site', `https://tv.test/?${FIELDS}`, undefined],
  ['another provider', `${leagueSite}/?${FIELDS.replace('ostrel', 'other')}`, undefined],
  ['a sign-in without an id', `${leagueSite}/?${FIELDS.replace('1-2', '')}`, undefined],
  ['a link to a screen', 'qorff://leagues/1/teams/2', undefined],
])('the signed-in user in the address of %s', (_name, address, userId) =>
  expect(readCallback(address, { bridge_identifier: 'ostrel' })?.userId).toBe(userId),
)

test('a query’s values aren’t decoded', () => {
  const address = 'https://tv.test/?userId=a+b%2F&uuid=1=2&idp?next=1'
  expect(parseQueryString(address)).toEqual({ idp: undefined, userId: 'a+b%2F', uuid: '1' })
  expect(parseQueryString('https://tv.test/')).toEqual({})
})
