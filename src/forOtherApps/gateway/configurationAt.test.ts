/*
 * Checks which address requests go to by building them with createFetchParams, so nothing is sent:
 * an empty configuration must lead to BASE_PATH, and a given basePath must replace it.
 */
import { LiveApi } from '@/api/gateway/live/apis/LiveApi'
import { BASE_PATH, Configuration } from './live/runtime'

test.each([
  ['the family’s own address', {}, BASE_PATH],
  ['another one that it is given', { basePath: 'http://other.test' }, 'http://other.test'],
])('a configuration leads requests to %s', (_name, parameters, address) => {
  const api = new LiveApi(new Configuration(parameters))
  const { url } = api.createFetchParams({ path: '/livestreams', method: 'GET', headers: {} })
  expect(url).toBe(`${address}/livestreams`)
})
