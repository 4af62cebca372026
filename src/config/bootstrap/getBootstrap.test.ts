/*
 * Loads the configuration through a real store, with the answers of `httpRequest` set by each
 * test. The cases differ in what the store holds beforehand: a failed load leaves an error record
 * in a new store, but doesn't replace settings that are already there.
 */
import { httpRequest } from '@/platform/network/http'
import { createVuzazadStore } from '@/store/getStore'
import { PavixConfig } from '../pavixConfig'
import { getBootstrap } from './getBootstrap'
import { getBootstrapByKey, getCountry } from './selectors'

const request = jest.mocked(httpRequest)

/**
 * As in a real response, `json` rejects if the body isn't JSON.
 */
const reply = (status: number, body: string, headers: Readonly<Record<string, string>> = {}) => ({
  status,
  url: '',
  headers: { get: (name: string) => headers[name] ?? null },
  text: async () => body,
  json: async () => JSON.parse(body),
})

const load = async () => {
  const store = createVuzazadStore()
  const { payload } = await store.dispatch(getBootstrap('/public/rn/vuzazad'))
  return { payload, configState: store.getState().configState }
}

test('the configuration includes the device’s location, as the server sees it', async () => {
  // The space at the end must not reach the requested address.
  PavixConfig.register('https://pavix.example ')
  // The body has a `geo` of its own, which the location from the headers replaces.
  request.mockResolvedValue(
    reply(200, '{"version.min":"1.0.0","geo":"?"}', { QOR_GEO_COUNTRY: 'GB', QOR_GEO_ZIP: 'E1' }),
  )
  const { configState, payload } = await load()
  expect(request.mock.lastCall?.[0]).toBe(
    'https://pavix.example/v1/config?c=%2Fpublic%2Frn%2Fvuzazad',
  )
  expect(getCountry(configState)).toBe('GB')
  expect(getBootstrapByKey({ configState, key: 'version.min' })).toBe('1.0.0')
  expect(payload).toEqual(configState.bootstrap)
})

/**
 * An error page keeps its own status, while a request that fails outright is given 503.
 */
const unspecified = (status: number) => ({
  error: true,
  errorCode: status,
  errorStatus: status,
  message: 'An unspecified error occurred',
})

test.each([
  ['an error page', () => Promise.resolve(reply(500, '<html>')), unspecified(500)],
  ['no connection', () => Promise.reject(new Error('Network request failed')), unspecified(503)],
])('%s leaves the app with its defaults', async (_name, answer, bootstrap) => {
  request.mockImplementation(answer)
  const { configState } = await load()
  expect(configState).toEqual({ status: 'CONFIG_GET_BOOTSTRAP_SUCCESS', bootstrap })
  // The error record has no `geo`, so the country falls back to `US`.
  expect(getCountry(configState)).toBe('US')
})

// The sign-in page arrives with status 200, so only its content shows that it holds no settings.
test.each([
  ['without a connection', () => Promise.reject(new Error('Network request failed'))],
  ['behind a hotel’s sign-in page', () => Promise.resolve(reply(200, '<html>Welcome</html>'))],
])('a running app keeps its settings %s', async (_name, answer) => {
  const store = createVuzazadStore()
  request.mockResolvedValue(reply(200, '{"features.watch":"true"}'))
  await store.dispatch(getBootstrap())
  request.mockImplementation(answer)
  const { payload } = await store.dispatch(getBootstrap())
  // The failed answer has an `errorCode`, so the thunk chooses the settings held from the first
  // load.
  expect(payload).toMatchObject({ 'features.watch': 'true' })
  expect(store.getState().configState.bootstrap).toEqual(payload)
})
