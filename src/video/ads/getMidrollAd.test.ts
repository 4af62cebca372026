/*
 * Checks the parameters for ads within a stream, once with consent to personalised ads and once
 * without. Consent and the advertising id are mocked, so each test sets both sides of that choice
 * itself.
 */
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { getAdvertisingId } from '@/platform/services/advertisingId'
import { getMidrollAd } from './getMidrollAd'

jest.mock('@/config/consent/isSDKEnabled')
jest.mock('@/platform/services/advertisingId')

const known = jest.mocked(getAdvertisingId)
const mayAsk = jest.mocked(isSDKEnabled)

const find = () =>
  getMidrollAd({
    autoplay: true,
    defaultMuted: false,
    userStateMvpd: { authentication: { name: 'Ostrel  Cable' } },
    video: { mcpPlaybackId: 'kick', title: 'Who’s at 4th & 10?' },
  })

test('ads within a stream are chosen by the show, the provider and the device', async () => {
  mayAsk.mockReturnValue(true)
  known.mockResolvedValue({
    advertisingId: 'who',
    isLimitAdTrackingEnabled: false,
    trackingAuthStatus: 'authorized',
  })
  // Spaces are treated differently: a run of them in the provider's name becomes one underscore,
  // but the show's name gets one for each, so removing "&" from "4th & 10" leaves two.
  expect(await find()).toMatchObject({
    adCcpa: false,
    advertisingId: 'who',
    advertisingIdType: 'google_advertising_id',
    encoder: 'kick',
    mvpdProvider: 'Ostrel_Cable',
    showName: 'whos_at_4th__10',
    trackingAuthStatus: 3,
    userAgent: expect.stringMatching(/^\w*_Android_\w*$/),
  })
})

test('a user who refuses personalised ads isn’t tracked', async () => {
  mayAsk.mockReturnValue(false)
  // Forgets the call from the test above, which would otherwise count in the last check.
  known.mockClear()
  expect(await find()).toMatchObject({
    adCcpa: true,
    advertisingId: undefined,
    advertisingIdType: '',
    isLimitAdTrackingEnabled: true,
    trackingAuthStatus: 2,
  })
  // An empty id in the result isn't enough; the device mustn't be asked at all.
  expect(known).not.toHaveBeenCalled()
})
