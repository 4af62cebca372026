import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { AdobeOmniture } from '@/config/analytics/AdobeOmniture'
import { PushNotifications } from '@/config/push/PushNotifications'
import { configurePushNotifications } from './deviceTags'

jest.mock('@/auth/pushRegistration', () => ({ registerDevice: async () => undefined }))
jest.mock('@/platform/system/device', () => ({ isTablet: () => true }))

const HELD = { dma: '501', form_factor: 'tablet', user_id: '42' }

test.each([
  ['nothing, when nothing has changed', HELD, '501', '42', {}],
  ['the device’s kind', { ...HELD, form_factor: '' }, '501', '42', { form_factor: 'tablet' }],
  ['no region that isn’t known', HELD, '', '42', {}],
  ['that the user may no longer be known', HELD, '501', '', { user_id: '' }],
])('the push service is told %s', async (_name, held, dmaCode, visitor, told) => {
  jest.spyOn(PushNotifications, 'getTags').mockResolvedValue(held)
  jest.spyOn(QORAPIConfig, 'getAuthToken').mockResolvedValue({ accessToken: '', dmaCode })
  jest.spyOn(AdobeOmniture, 'marketingCloudId').mockResolvedValue(visitor)
  const tell = jest.spyOn(PushNotifications, 'setNotification').mockReset()
  await configurePushNotifications({ status: '' })
  expect(Object.fromEntries(tell.mock.calls.map(([{ tag, value }]) => [tag, value]))).toEqual(told)
})
