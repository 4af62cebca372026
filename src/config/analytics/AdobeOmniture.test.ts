/*
 * Follows the advertising id from `syncAdvertisingId` to the analytics service, before and after
 * consent is known.
 */
import { analyticsSdk } from '@/platform/services/analyticsSdk'
import { pass } from '@/testing/steps'
import { initConsent } from '../consent/consent'
import { isSDKEnabled } from '../consent/isSDKEnabled'
import { AdobeOmniture } from './AdobeOmniture'

jest.mock('expo-tracking-transparency', () => ({ getAdvertisingId: () => 'id-of-the-device' }))
jest.mock('../consent/isSDKEnabled', () => ({ consentState: {}, isSDKEnabled: jest.fn() }))

test('the advertising id is sent only once the user’s consent is known', async () => {
  const send = jest.spyOn(analyticsSdk, 'setAdvertisingIdentifier')
  jest.mocked(isSDKEnabled).mockReturnValue(true)
  AdobeOmniture.syncAdvertisingId()
  await pass(5000)
  expect(send).not.toHaveBeenCalled()

  await initConsent({ appId: '', countryCode: '', domain: '' })
  await pass(5000)
  // The call made before consent was still waiting and now completes by itself; nothing calls
  // `syncAdvertisingId` again.
  expect(send.mock.calls).toEqual([['id-of-the-device']])

  jest.mocked(isSDKEnabled).mockReturnValue(false)
  AdobeOmniture.syncAdvertisingId()
  await pass(5000)
  // Still one call: with the service disabled the id comes back empty, so it isn't set.
  expect(send).toHaveBeenCalledTimes(1)
})
