/*
 * Checks clients built by defineApi, from the call to the decoded reply, without a network: send
 * stands in for fetch and records each request. The small films API below has rows for the cases
 * that matter, such as required, list and date parameters, a path with two parts, and no
 * parameters at all.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import type { HttpReply, HttpRequest } from '@/platform/network/http'
import { defineApi } from './defineApi'
import { defineModel } from './defineModel'
import { apiFactory, Configuration } from './runtime'

const films = defineModel({ Films: 'films:[Film]', Film: 'title' })

/**
 * In a row, * marks a required parameter, [] a list, = the known values and :time a date. The
 * second row names slug before club, unlike its path, so the parts must be matched by name.
 */
class FilmsApi extends defineApi('films/v1', {
  filmsGet: ['/films', 'season* status[]=NEW|OLD from:time week* limit', films.FilmsFromJSON],
  filmsOfYearGet: ['/films/{club}/by-year/{slug}', 'slug club limit', films.FilmFromJSON],
  filmsLatestGet: ['/films/latest', '', films.FilmsFromJSON],
}) {}

const reply = (body: string, status = 200): HttpReply => ({
  status,
  url: '',
  headers: { get: () => null },
  text: async () => body,
  json: async () => JSON.parse(body),
})

const send = jest.fn<Promise<HttpReply>, [string, HttpRequest]>()
// mockReset also removes the default reply, so it is set again. The base URL is restored because
// one test empties it.
beforeEach(() => {
  QORAPIConfig.baseUrl = 'http://league.test'
  send.mockReset().mockResolvedValue(reply('{"films":[]}'))
})

const api = new FilmsApi(new Configuration({ fetchApi: send, apiKey: 'Bearer token' }))
const asked = () => send.mock.calls.map(([url]) => url.replace('http://league.test/films/v1', ''))

// Zero is a value, so week=0 is sent and counts as present. An empty list still writes its name,
// and null becomes the text null. 'A b' isn’t among the known values of status, but is sent all
// the same.
test.each<[string, () => Promise<unknown>, string]>([
  [
    'parameters in the row’s order',
    () => api.filmsGet({ limit: 5, week: 0, season: 1 }),
    'season=1&week=0&limit=5',
  ],
  [
    'a list',
    () => api.filmsGet({ season: 1, week: 2, status: ['NEW', 'A b'] }),
    'season=1&status=NEW&status=A%20b&week=2',
  ],
  [
    'an empty list',
    () => api.filmsGet({ season: 1, week: 2, status: [] }),
    'season=1&status=&week=2',
  ],
  [
    'null',
    () => api.filmsGet({ season: 1, week: 2, status: null, limit: null }),
    'season=1&week=2&limit=null',
  ],
  [
    'a date',
    () => api.filmsGet({ season: 1, week: 2, from: new Date(0) }),
    'season=1&from=1970-01-01T00%3A00%3A00.000Z&week=2',
  ],
])('a query with %s', async (_name, call, query) => {
  expect(await call()).toEqual({ films: [] })
  expect(asked()).toEqual([`/films?${query}`])
})

// The slash in the slug becomes %2F, or it would split the path. The model has no field extra, so
// the decoder drops it.
test('the path is encoded, the API key is the only header, and the reply is decoded', async () => {
  send.mockResolvedValue(reply('{"title":"A","extra":1}'))
  expect(await api.filmsOfYearGet({ slug: 'a/b c', club: 7 })).toEqual({ title: 'A' })
  expect(send).toHaveBeenCalledWith('http://league.test/films/v1/films/7/by-year/a%2Fb%20c', {
    method: 'GET',
    headers: { Authorization: 'Bearer token' },
  })
})

test('an operation without parameters takes overrides as its first argument', async () => {
  const response = await api.filmsLatestGetRaw({ timeout: 5 })
  expect(send.mock.calls[0]?.[1]).toMatchObject({ timeout: 5 })
  expect(await response.value()).toEqual({ films: [] })
})

// Encoding leaves dots as they are, so ".." would climb out of the path when the address is
// resolved. Both errors must come before the request.
test.each<[string, () => Promise<unknown>, object]>([
  [
    'without a required parameter',
    // @ts-expect-error The week is missing.
    () => api.filmsGetRaw({ season: 2024 }),
    {
      name: 'RequiredError',
      field: 'week',
      message:
        'Required parameter requestParameters.week was null or undefined when calling filmsGet.',
    },
  ],
  [
    'with ".." in its path',
    () => api.filmsOfYearGet({ slug: '..', club: 7 }),
    { message: '".." can\'t be a part of an address' },
  ],
])('a call %s sends nothing', async (_name, call, error) => {
  await expect(call()).rejects.toMatchObject(error)
  expect(send).not.toHaveBeenCalled()
})

// A browser’s Response also has its status on the prototype, so copying only a reply’s own
// properties would lose it.
test.each([
  [
    'a refusal',
    reply('no', 404),
    { status: 404, message: '/films/latest: the server answered with status 404' },
  ],
  ['a refusal that inherits its status', Object.create(reply('no', 503)), { status: 503 }],
  ['a reply that isn’t JSON', reply('no'), { name: 'SyntaxError' }],
  ['a record without its list', reply('{}'), { message: 'Films lacks its list films' }],
])('a call rejects after %s', async (_name, response, error) => {
  send.mockResolvedValue(response)
  await expect(api.filmsLatestGet()).rejects.toMatchObject(error)
})

test.each<[string, unknown, unknown]>([
  ['a form', new URLSearchParams('a=1'), new URLSearchParams('a=1')],
  ['a file', new Blob(['a']), new Blob(['a'])],
  ['a record', { a: 1 }, '{"a":1}'],
  ['nothing', undefined, undefined],
])('the body of a request with %s', (_name, body, sent) => {
  const request = { path: '', method: 'POST', headers: {}, body } as const
  expect(api.createFetchParams(request).init.body).toEqual(sent)
})

// The function gets the values in the row’s order, season, from, week, although the call names
// week first. The date is already ISO text, but not yet encoded.
test('the configuration can replace the function that writes queries', async () => {
  const queryParamsStringify = (query: object) => Object.values(query).join()
  const own = new FilmsApi(new Configuration({ fetchApi: send, queryParamsStringify }))
  await own.filmsGet({ week: 2, season: 1, from: new Date(0) })
  expect(asked()).toEqual(['/films?1,1970-01-01T00:00:00.000Z,2'])
})

// Each with… method leaves its client unchanged, so the last call on api has no "?seen". The post
// steps run in the same order as the pre steps, not in reverse.
test('middlewares run in order, and only in the client that `withMiddleware` returns', async () => {
  const turns: string[] = []
  const named = (name: string) => ({
    pre: async () => void turns.push(`${name} before`),
    post: async () => void turns.push(`${name} after`),
  })
  const seen = api
    .withMiddleware(named('a'), named('b'))
    .withPreMiddleware(async ({ url, init }) => ({ url: `${url}?seen`, init }))
    .withPostMiddleware(async () => reply('{"films":[{}]}'))
  expect(await seen.filmsLatestGet()).toEqual({ films: [{}] })
  expect(turns).toEqual(['a before', 'b before', 'a after', 'b after'])
  await api.filmsLatestGet()
  expect(asked()).toEqual(['/films/latest?seen', '/films/latest'])
})

// The address is read at each call of open, not when the factory is made, so emptying it makes the
// same function throw.
test('a client from `apiFactory` has the current address and token', () => {
  const open = apiFactory(FilmsApi)
  const authToken = { accessToken: 'abc' }
  const { basePath, apiKey } = open({ authToken }).configuration
  expect(basePath).toBe('http://league.test/films/v1')
  expect(apiKey?.('Authorization')).toBe('Bearer abc')
  QORAPIConfig.baseUrl = ''
  expect(() => open({ authToken })).toThrow('Not Configured')
})

test('a parameter that can’t be read throws at once', () => {
  const filmsGet = ['/films', 'from:tme', films.FilmsFromJSON] as const
  expect(() => defineApi('', { filmsGet })).toThrow(
    '"from:tme" in the row of filmsGet can\'t be read',
  )
})

test('the compiler refuses a row that lacks a parameter of its path', () => {
  // @ts-expect-error The parameter "club" is missing.
  defineApi('', { filmsGet: ['/films/{club}', 'limit', films.FilmsFromJSON] })
})
