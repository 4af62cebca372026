/*
 * Checks which settings supply the credentials on each platform, by form and environment.
 */
import { isTablet } from '@/platform/system/device'
import { getDevicePlatform } from '../video/devicePlatform'
import { getClubsApigeeCredentials } from './clubsCredentials'

// Returns the name of the setting as its value, so the expectations show which settings were read.
jest.mock('@/config/environment/hosts', () => ({ setting: (name: string) => name }))
jest.mock('@/platform/system/device', () => ({ isTablet: jest.fn() }))
// Keeps the real devices, because the code under test compares the platform with its members.
jest.mock('../video/devicePlatform', () => ({
  ...jest.requireActual('../video/devicePlatform'),
  getDevicePlatform: jest.fn(),
}))

// The desktop rows vary the tablet flag, yet their names have no part for phone or tablet: the
// flag has no effect there.
test.each([
  ['AndroidOS', false, 'production', 'CLUBS_ANDROID_PHONE_PRODUCTION'],
  ['AndroidOS', true, 'staging', 'CLUBS_ANDROID_TABLET_STAGING'],
  ['iOS', false, 'staging', 'CLUBS_IOS_PHONE_STAGING'],
  ['iOS', true, 'production', 'CLUBS_IOS_TABLET_PRODUCTION'],
  ['desktop', false, 'production', 'CLUBS_DESKTOP_PRODUCTION'],
  ['desktop', true, 'staging', 'CLUBS_DESKTOP_STAGING'],
] as const)(
  'on %s (tablet: %s) in %s, the settings are %s',
  (platform, isLarge, environment, name) => {
    jest.mocked(getDevicePlatform).mockReturnValue(platform)
    jest.mocked(isTablet).mockReturnValue(isLarge)
    expect(getClubsApigeeCredentials(environment)).toEqual({
      clientId: `${name}_CLIENT_ID`,
      clientKey: `${name}_CLIENT_KEY`,
      clientSecret: `${name}_CLIENT_SECRET`,
    })
  },
)
