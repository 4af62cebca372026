/*
 * Checks how the CMS client builds its query, unwraps replies and reports failures, without a
 * network. The tests share one mocked HTTP function, which is reset before each of them.
 * `replyWith` shapes a response and `found` nests nodes in the levels that the client unwraps, so
 * a test can follow a request from its address to the plucked instance.
 */
import { httpRequest } from '@/platform/network/http'
import { alertPreferencesQuery } from './alertPreferencesQuery'
import { buildViewer, Instance } from './client'

const send = jest.mocked(httpRequest)

/**
 * `url` matters only for failures, since the client puts it in the error's text.
 */
const replyWith = (status: number, body: unknown, url = '') => ({
  status,
  url,
  headers: { get: () => null },
  text: async () => JSON.stringify(body),
  json: async () => body,
})

/**
 * Without arguments, `edges` is an empty list, which counts as nothing found.
 */
const found = (...nodes: unknown[]) => ({
  data: { viewer: { instances: { edges: nodes.map((node) => ({ node })) } } },
})

const alerts = {
  clientToken: { accessToken: 'secret' },
  instanceNamespace: 'MOBILE.ZDP',
  schemaName: 'AlertPreferences',
  schemaNamespace: 'MOBILE',
  schemaQuery: alertPreferencesQuery,
}

beforeEach(() => send.mockReset())

test.each([
  ['published instances by default', {}, 'label:"PUBLISHED"'],
  ['an instance by its id and label', { id: 'a', label: 'DRAFT' }, 'ids:["a"],label:"DRAFT"'],
  ['an id and label with spaces', { id: 'a b', label: 'MY DRAFT' }, 'ids:["a b"],label:"MY DRAFT"'],
  ['an id with quotes', { id: 'a"]){x}' }, 'ids:["a\\"]){x}"],label:"PUBLISHED"'],
])('the query selects %s', (_name, selection, wanted) => {
  // Whitespace is removed from the schema only, so the id `a b` keeps its space. Quotes in an id
  // are escaped, so that they can't end the string early.
  expect(buildViewer({ ...selection, schemaQuery: '{\n  id,\n  name\n}' })).toBe(
    `viewer{instances(${wanted}){edges{node{id,name}}}}`,
  )
})

test('the first instance is loaded with the client’s token', async () => {
  // The second instance shows that `getInstance` returns only the first.
  send.mockResolvedValue(replyWith(200, found({ id: 1 }, { id: 2 })))
  await expect(Instance.getInstance(alerts)).resolves.toEqual({ id: 1 })

  // If nothing was sent, the empty address makes `new URL` throw, and the test fails.
  const [url = '', request] = send.mock.calls[0] ?? []
  const { pathname, searchParams } = new URL(url)
  expect(pathname).toBe('/fe-store/instances')
  const item = '{defaultNotification,displayName,type{key,value},value}'
  expect(searchParams.get('query')).toBe(
    `query{viewer{instances(label:"PUBLISHED"){edges{node{alertsEnabled${item},leagueAlerts${item},teamAlerts${item}}}}}}`,
  )
  expect(searchParams.get('variables')).toBe(
    '{"FE_STORE_INSTANCE_NAMESPACE":"MOBILE.ZDP","FE_STORE_TYPE_NAME":"AlertPreferences","FE_STORE_TYPE_NAMESPACE":"MOBILE"}',
  )
  expect(request?.headers).toMatchObject({ Authorization: 'Bearer secret' })
})

test('instances are in the order of the requested ids, not of the answers', async () => {
  send.mockImplementation(async (url) => {
    // Reads the id back from the query, so that each reply names the request it belongs to.
    const [, id = ''] = /ids:\["(\w)"\]/.exec(decodeURIComponent(url)) ?? []
    // The reply for `a` comes last, after 10 ms, yet it must be first in the result.
    await new Promise((resolve) => setTimeout(resolve, id === 'a' ? 10 : 0))
    return replyWith(200, found(id))
  })
  const request = { ...alerts, id: ['a', 'b', 'c'] }
  await expect(Instance.getInstances(request)).resolves.toEqual(['a', 'b', 'c'])
})

test.each([
  ['an empty reply', {}, undefined, {}],
  ['a reply without instances', found(), 3, {}],
  ['all instances', found('a', 'b'), undefined, ['a', 'b']],
  ['the instance at an index', found('a', 'b'), 1, 'b'],
])('`pluckSchema` reads %s', (_name, reply, index, instances) => {
  // An index selects a single node, no index gives a list. Without any instances the result is
  // `{}`, even for index 3.
  expect(Instance.pluckSchema(index)(reply)).toEqual(instances)
})

test.each([
  ['a level is null', { data: null }, undefined],
  ['it has no instance at the index', found('a'), 1],
])('a reply is refused when %s', (_name, reply, index) => {
  // Only an undefined level counts as missing. `data: null` fails when `viewer` is looked up in
  // it, and index 1 fails since the list ends at 0.
  expect(() => Instance.pluckSchema(index)(reply)).toThrow('The CMS answered without')
})

test('a failed request rejects with its status, and is logged without the token', async () => {
  const logged = jest.spyOn(console, 'error').mockReturnValue(undefined)
  send.mockImplementation(async (url) => replyWith(404, {}, url))
  // The message is JSON with an indent of 4, hence the line break and spaces.
  await expect(Instance.getInstance(alerts)).rejects.toThrow('{\n    "status": 404')
  expect(logged.mock.calls).toEqual([
    ['Error: requestInstance#AlertPreferences', expect.objectContaining({ name: 'Error' })],
  ])
  expect(String(logged.mock.calls)).not.toContain('secret')
})

test('loading a missing instance fails', async () => {
  // An empty list is plucked as `{}`, which isn't an array, so `getInstance` throws.
  send.mockResolvedValue(replyWith(200, found()))
  await expect(Instance.getInstance(alerts)).rejects.toThrow('The CMS has no such AlertPreferences')
})
