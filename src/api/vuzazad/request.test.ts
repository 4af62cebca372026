import { httpRequest } from '@/platform/network/http'
import { getRequest, postRequest, unansweredChanges, VuzazadRequestError } from './request'
import { League } from './services/League'
import { Leagues } from './services/Leagues'
import { VuzazadConfig } from './VuzazadConfig'

const send = jest.mocked(httpRequest)

const answer = (status: number, text: string) =>
  send.mockResolvedValue({
    status,
    url: '',
    headers: { get: () => null },
    text: async () => text,
    json: async () => JSON.parse(text),
  })

const userToken = { accessToken: 'abc' }
const feed = { apiEndpoint: 'league/feed', apiVersion: 'v2' } as const

beforeEach(() => {
  send.mockReset()
  answer(200, '{}')
  VuzazadConfig.register({ apiPath: 'https://v.test', appKey: 'key', impersonateUserId: '' })
})

test.each([
  ['only the key if all values are missing', { a: null, b: undefined }, '?appKey=key'],
  [
    'flags as digits, empty texts as they are',
    { week: 3, includeRosters: true, idOnly: false, leagueId: null, query: '' },
    '?appKey=key&week=3&includeRosters=1&idOnly=0&query=',
  ],
  ['each value of a list, encoded', { drop: ['a&b', 7] }, '?appKey=key&drop=a%26b&drop=7'],
])('the query holds %s', async (_name, params, query) => {
  await getRequest({ ...feed, params })
  expect(send.mock.calls[0]?.[0]).toBe(`https://v.test/v2/league/feed${query}`)
})

test.each([
  ['none without a token', () => getRequest({ ...feed, userToken: { accessToken: '' } }), {}],
  [
    'the token, the language and no cache',
    () => getRequest({ ...feed, userToken, requestTranslations: true, resetCache: true }),
    { Authorization: 'Bearer abc', 'Accept-Language': 'en', 'Cache-Control': 'no-cache' },
  ],
  [
    'the type of a JSON body',
    () => postRequest({ ...feed, body: { a: 1 } }),
    { 'Content-Type': 'application/json' },
  ],
  [
    'no type for a form, which sets its own',
    () => postRequest({ ...feed, body: new FormData() }),
    {},
  ],
])('headers: %s', async (_name, request, headers) => {
  await request()
  expect(send.mock.calls[0]?.[1]?.headers).toEqual(headers)
})

test('requests name the impersonated user until the id is set to ""', async () => {
  VuzazadConfig.register({ impersonateUserId: '42' })
  await getRequest(feed)
  VuzazadConfig.register({ impersonateUserId: '' })
  await getRequest(feed)
  expect(send.mock.calls.map(([, request]) => request?.headers)).toEqual([
    { 'X-QOR-Razedod-Impersonate-User': '42' },
    {},
  ])
})

test('an error status rejects with the status and the parsed body', async () => {
  answer(500, '{"errors":[{"id":"teamName"}]}')
  const failure = await getRequest(feed).catch((error: unknown) => error)
  expect(failure).toBeInstanceOf(VuzazadRequestError)
  expect(failure).toMatchObject({ status: 500, data: { errors: [{ id: 'teamName' }] } })
})

test.each([
  ['an empty body', 204, ''],
  ['a web page', 200, '<html>'],
])('a success with %s instead of JSON rejects', async (_name, status, text) => {
  answer(status, text)
  await expect(getRequest(feed)).rejects.toThrow(SyntaxError)
})

test('a server error with a web page instead of JSON rejects with its status', async () => {
  answer(502, '<html>')
  await expect(getRequest(feed)).rejects.toMatchObject({ status: 502, data: undefined })
})

test('only loads may be sent again, but no changes that the server takes by GET', async () => {
  await League.feed({ params: { leagueId: '1' }, userToken })
  await League.deleteLeague({ params: { leagueId: '1' }, userToken })
  const sent = send.mock.calls.map(([, { isLoad, method } = {}]) => [method, isLoad])
  expect(sent).toEqual([
    ['GET', true],
    ['GET', undefined],
  ])
})

test('a change whose answer is lost is counted, even if it is sent by GET', async () => {
  send.mockRejectedValue(new Error('No network'))
  const before = unansweredChanges.get()
  const team = { leagueId: '7', teamId: '1' }
  await expect(League.teamWaiverRequests({ params: team })).rejects.toThrow('No network')
  expect(unansweredChanges.get()).toBe(before)
  const deletion = League.teamDeleteWaiverRequest({ params: { ...team, waiverRequestId: '9' } })
  await expect(deletion).rejects.toThrow('No network')
  expect(unansweredChanges.get()).toBe(before + 1)
})

test('an id can’t change the endpoint', async () => {
  await Leagues.teams({ params: { leagueId: '1/teams/2?' } })
  expect(send.mock.calls[0]?.[0]).toBe(
    'https://v.test/v3/leagues/1%2Fteams%2F2%3F/teams?appKey=key',
  )
  for (const leagueId of ['..', '.', '']) {
    await expect(Leagues.teams({ params: { leagueId } })).rejects.toThrow('part of an address')
  }
  expect(send).toHaveBeenCalledTimes(1)
})
