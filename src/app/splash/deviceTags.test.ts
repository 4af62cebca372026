/*
 * Checks that the push service is told only about tags that differ from those it holds. Each row
 * sets the held tags, the region and the visitor id, and lists the tags expected to be sent.
 */
import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { PushNotifications } from '@/config/push/PushNotifications'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { configurePushNotifications } from './deviceTags'

jest.mock('@/auth/pushRegistration', () => ({ registerDevice: async () => undefined }))
jest.mock('@/platform/system/device', () => ({ isTablet: () => true }))

/**
 * Equals what a tablet with region 501 and visitor 42 produces, so the first row expects no calls.
 */
const HELD = { dma: '501', form_factor: 'tablet', user_id: '42' }

test.each([
  ['nothing, if nothing has changed', HELD, '501', '42', {}],
  ['the kind of device', { ...HELD, form_factor: '' }, '501', '42', { form_factor: 'tablet' }],
  ['no region, if it isn’t known', HELD, '', '42', {}],
  ['an empty user id, after consent was withdrawn', HELD, '501', '', { user_id: '' }],
])('the push service gets %s', async (_name, held, dmaCode, visitor, told) => {
  jest.spyOn(PushNotifications, 'getTags').mockResolvedValue(held)
  jest.spyOn(QORAPIConfig, 'getAuthToken').mockResolvedValue({ accessToken: '', dmaCode })
  jest.spyOn(AdobeOmniture, 'marketingCloudId').mockResolvedValue(visitor)
  const tell = jest.spyOn(PushNotifications, 'setNotification').mockReset()
  await configurePushNotifications({ status: '' })
  // Turns the calls into one object, so an unexpected extra tag fails the comparison too.
  expect(Object.fromEntries(tell.mock.calls.map(([{ tag, value }]) => [tag, value]))).toEqual(told)
})
