/*
 * Checks how names map to environments and from which settings zqenv11 is put together.
 */
import { environmentConfig, environmentOf } from './environmentConfig'

jest.mock('@/platform/system/device', () => ({ isTablet: () => true }))
jest.mock('@/platform/network/server', () => ({ serverOrigin: () => 'https://league.example' }))
// Settings that match the pattern return their own name, so the expected values show which one was
// read. The others return their fallback, such as the mocked origin.
jest.mock('@/platform/system/buildSettings', () => ({
  buildSetting: (name: string, fallback: string) =>
    /_(CLIENT|GIGYA_API_KEY|QOR_ID_PATH|APP_KEY)/.test(name) ? name : fallback,
}))

// Objects inherit constructor, so a plain lookup by that name would find something.
test.each(['a name that is gone', '', 'constructor'])('environment "%s" is production', (name) => {
  expect(environmentOf(name)).toBe(environmentConfig.production)
})

test('the test deployment zqenv11 uses services of staging and of production', () => {
  expect(environmentOf('zqenv11')).toMatchObject({
    gigyaApiKey: 'EXPO_PUBLIC_ZQENV11_GIGYA_API_KEY',
    pavixClientId: 'EXPO_PUBLIC_PRODUCTION_PAVIX_CLIENT_ID',
    qorApiPath: 'https://league.example',
    qorClientKey: 'EXPO_PUBLIC_PRODUCTION_TABLET_CLIENT_KEY',
    qorIdPath: 'EXPO_PUBLIC_STAGING_QOR_ID_PATH',
    vuzazadApiPath: 'https://league.example/staging',
    vuzazadAppKey: 'EXPO_PUBLIC_VUZAZAD_TEST_APP_KEY',
  })
})
