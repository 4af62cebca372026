/*
 * Checks the device's description for the services against an exact JSON string, with the
 * platform's device values fixed by a mock.
 */
import type { DeviceParts } from '@/platform/system/device'
import * as device from '@/platform/system/device'
import { getDeviceInfo } from './deviceInfo'

/**
 * Two values are unknown here: `written` turns the empty manufacturer into undefined, as memory
 * already is, and JSON.stringify leaves out undefined properties.
 */
const parts: DeviceParts = {
  board: 'kestrel',
  brand: 'League Phones',
  manufacturer: '',
  diskCapacity: 64e9,
  memory: undefined,
  isFireTv: false,
  isLocationEnabled: true,
}

jest.mock('@/platform/system/device', () => ({
  appVersion: '3.1',
  buildNumber: '7',
  deviceModel: 'Kicker Pro Max',
  deviceParts: jest.fn(),
  isTablet: () => false,
  osVersion: '16',
}))

test('a phone is described in the order and spelling that the services expect', async () => {
  jest.mocked(device.deviceParts).mockResolvedValue(parts)
  const { deviceInfo, deviceType } = await getDeviceInfo()
  expect(deviceType).toBe('MobilePhone')
  // Comparing text also checks the order of the properties, which a comparison of objects would
  // ignore.
  expect(JSON.stringify(deviceInfo)).toBe(
    '{"capabilities":{},"ctvDevice":"AndroidTV","displayHeight":2668,"displayWidth":1500,' +
      '"networkType":"wifi","diskCapacity":64000000000,"isLocationEnabled":true,' +
      '"model":"Kicker_Pro Max","osName":"Android","osVersion":"16","vendor":"League_Phones",' +
      '"version":"kestrel","versionName":"3.1.7"}',
  )
})

test('a Fire TV is recognised', async () => {
  // Only this one part differs, so the changed name can come from nothing else.
  jest.mocked(device.deviceParts).mockResolvedValue({ ...parts, isFireTv: true })
  expect((await getDeviceInfo()).deviceInfo.ctvDevice).toBe('FireTV')
})
