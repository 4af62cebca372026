/*
 * Checks how the address of the service's reply becomes a product for home. Each test stubs
 * `httpRequest`, so the `service` parameter in the reply's `url` decides the result.
 */
import { httpRequest } from '@/platform/network/http'
import { BETTING_CONTENT_ALLOWED_URL, fetchVedovaProductName } from './vedovaProducts'

// Jest runs this before the imports, which matters because `vedovaProducts` builds its address
// when it is loaded. Without an address it would return `{}` and send nothing.
jest.mock('@/platform/system/buildSettings', () => ({
  buildSetting: (name: string, fallback: string) =>
    name.includes('BETTING') ? 'https://bets.test' : fallback,
}))

const send = jest.mocked(httpRequest)

const redirectTo = (url: string) =>
  send.mockResolvedValue({
    status: 200,
    url,
    headers: { get: () => null },
    json: async () => null,
    text: async () => '',
  })

const codeOf = (sportsbook: string) => `QOR_QOR_${sportsbook}_Mainlines_Native_Pixel_1x1`

test.each([
  [
    'the product that the service names',
    codeOf('Fanduel'),
    { productName: 'qor-fanduel-native', widgetType: 'mainLines' },
  ],
  ['nothing for an unavailable product', codeOf('DraftKings'), {}],
  ['nothing if the service names no product', '', {}],
])('home gets %s', async (_name, service, product) => {
  redirectTo(`https://bets.test/pixel.png?service=${service}`)
  // For Fanduel, channel and sportsbook are joined and put in lower case: "qor-fanduel-native".
  expect(await fetchVedovaProductName({ isStage: false, placement: '' })).toEqual(product)
  expect(send).toHaveBeenLastCalledWith(`${BETTING_CONTENT_ALLOWED_URL}?client=QOR&placement=`)
})

test('home gets nothing if the service is down', async () => {
  send.mockRejectedValue(new Error('Network request failed'))
  expect(await fetchVedovaProductName({ isStage: true, placement: 'home' })).toEqual({})
})
