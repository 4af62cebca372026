/** @jest-environment node */
import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import type { Method } from './http/routes'
import { game, openTestServer } from './testing/testServer'

/**
 * A folder of its own with a one-line page, so the tests need no built app. Its title is what
 * later tests look for when a path should open the app.
 */
const webRoot = mkdtempSync(path.join(tmpdir(), 'league-'))
writeFileSync(path.join(webRoot, 'index.html'), '<title>The app</title>')
/**
 * Most tests share this server, and each awaits the same promise. A test that sets a fault
 * therefore has to delete it, or it would strike the requests of later tests.
 */
const league = openTestServer({}, webRoot)

const JSON_TYPE = { 'content-type': 'application/json' }

// Each row holds a name, the arguments of `ask`, the status and a part of the body. The formats
// differ: version 2 names an error by `id` and `message`, version 3 by `title` and `detail`, and
// the accounts backend by a number, such as 413000 for status 413.
test.each<[string, Parameters<Awaited<typeof league>['ask']>, number, object]>([
  [
    'an unknown version-2 endpoint',
    ['GET', game('v2/nowhere')],
    404,
    { errors: [{ id: 'unknownRoute', message: 'Nothing answers to GET /v2/nowhere.' }] },
  ],
  [
    'an unknown version-3 league',
    ['GET', game('v3/leagues/1/points')],
    404,
    { errors: [{ title: 'leagueId', detail: 'We couldn’t find a league with this ID.' }] },
  ],
  [
    'a request without the app’s key',
    ['GET', '/v2/game/state'],
    403,
    { errors: [{ id: 'appKey' }] },
  ],
  [
    'a request without a required value',
    ['GET', game('v2/league/settings')],
    400,
    { errors: [{ id: 'leagueId', message: 'The request lacks "leagueId".' }] },
  ],
  [
    'a malformed body',
    ['POST', '/identity/v3/token', { headers: JSON_TYPE, body: '{"clientKey":' }],
    400,
    { id: 'badRequest' },
  ],
  [
    'a body of another type',
    ['POST', '/identity/v3/token', { headers: { 'content-type': 'text/xml' }, body: '<a/>' }],
    415,
    { id: 'wrongContentType' },
  ],
  [
    'a body that is too large',
    ['POST', '/accounts/login', { body: { loginID: 'x'.repeat(2_000_000) } }],
    413,
    { errorCode: 413000 },
  ],
  ['an address that can’t be read', ['GET', '/v3/%zz'], 400, { errors: [{ title: 'badRequest' }] }],
  ['a path outside the app’s folder', ['GET', '/..%5cpackage.json'], 403, { id: 'forbidden' }],
  ['a gateway request without a token', ['GET', '/football/v2/standings'], 401, { id: 'noToken' }],
])('%s gets an error in the format of its backend', async (_name, request, status, data) => {
  const { ask } = await league
  expect(await ask(...request)).toMatchObject({ status, data })
})

test('a fault strikes only requests to its path, and only `times` times', async () => {
  const { ask } = await league
  const state = async () => (await ask('GET', game('v2/game/state'))).status
  await ask('POST', '/faults', { body: { path: '/v2/game/*', kind: 'refused', times: 2 } })
  // A request to another path passes and doesn't use up one of the two strikes, as the next line
  // shows.
  expect((await ask('GET', game('v2/qor/schedule'))).status).toBe(200)
  // The calls run one after another, so the first two use up `times` and the third gets through.
  expect([await state(), await state(), await state()]).toEqual([503, 503, 200])
  await ask('POST', '/faults', { body: { path: '/v2/*', kind: 'refused' } })
  expect(await state()).toBe(503)
  await ask('DELETE', '/faults')
  expect(await state()).toBe(200)
})

test('a fault’s path can have any number of "*"', async () => {
  const { ask } = await league
  const strikes = async (path: string) => {
    await ask('POST', '/faults', { body: { path, kind: 'refused' } })
    // The path ends in 500 repetitions of "/a", which gives each "*" of a pattern hundreds of
    // places to stop.
    const { status } = await ask('GET', `/v1/config${'/a'.repeat(500)}`)
    await ask('DELETE', '/faults')
    return status === 503
  }
  // The path has no "b" at its end, so the match must fail. A matcher that tried every way of
  // dividing the path among the 21 stars would take practically forever here.
  expect(await strikes(`/v1/*${'a*'.repeat(20)}b`)).toBe(false)
  expect(await strikes(`/v1/*${'a*'.repeat(20)}a`)).toBe(true)
  // One "*" has to span many slashes for this to match.
  expect(await strikes('/v1/config/a*/a')).toBe(true)
  expect(await strikes('/v1/config*/a/b*')).toBe(false)
})

test.each<[Method, string, object]>([
  ['GET', '/faults', {}],
  ['POST', '/faults', { path: '/*', kind: 'refused' }],
  ['POST', '/v1/config', { 'version.min': '9.0.0' }],
  ['DELETE', '/v1/config', {}],
  ['POST', '/push/messages', { id: 'foreign' }],
  ['GET', '/measurements', {}],
  ['GET', '/accounts/demo', {}],
])('pages of other sites can’t %s %s', async (method, path, body) => {
  const { ask } = await league
  // `origin` is sent only if it isn't empty, so the last case below has no such header and is
  // refused for its host alone.
  const from = async (origin?: string, host = 'league.local') =>
    (await ask(method, path, { headers: { host, ...(origin && { origin }) }, body })).status
  // Browsers send the origin "null" for pages without an origin of their own, such as sandboxed
  // frames.
  expect([await from('http://app.test'), await from('null')]).toEqual([403, 403])
  expect([await from('http://league.local'), await from()]).toEqual([200, 200])
  // A foreign domain can point to this machine's address.
  expect([await from('http://app.test', 'app.test'), await from('', 'app.test')]).toEqual([
    403, 403,
  ])
  await ask('DELETE', '/faults')
})

test('paths open the app unless they name a file or a backend, and /staging serves the same backends', async () => {
  const { ask, server } = await league
  const read = async (url: string) => (await server.inject(url)).body
  expect(await read('/')).toContain('The app')
  // No such file exists; the path gets the same page as "/", while the missing image and the
  // unknown backend endpoint below get 404.
  expect(await read('/league/7001/team')).toContain('The app')
  expect((await ask('GET', '/assets/gone.png')).status).toBe(404)
  expect((await ask('GET', '/football/v9/weeks')).status).toBe(404)
  expect((await ask('GET', `/staging${game('v2/game/state')}`)).status).toBe(200)
})

test('the league’s links open only in apps signed with a known certificate', async () => {
  const appsOf = async (appCertificates: string) => {
    // The certificates are a setting given when a server is created, so each list needs a server
    // of its own, closed after use.
    const { ask, server } = await openTestServer({ appCertificates })
    const { data } = await ask('GET', '/.well-known/assetlinks.json')
    await server.close()
    return data
  }
  // Without certificates the list is empty, rather than naming the app with no fingerprints.
  expect(await appsOf('')).toEqual([])
  expect(await appsOf('AB:01,CD:02')).toMatchObject([
    { target: { package_name: 'app.qor.razedod', sha256_cert_fingerprints: ['AB:01', 'CD:02'] } },
  ])
})

test('pages of any site can read the device’s location from the headers', async () => {
  const { ask } = await league
  const { headers } = await ask('GET', '/v1/config', { headers: { origin: 'http://app.test' } })
  expect(headers.qor_geo_country).toBe('US')
  // Browsers hide most response headers from scripts of other origins unless this header lists
  // them.
  expect(headers['access-control-expose-headers']).toContain('QOR_GEO_COUNTRY')
})
