import { currentConnection } from '@/platform/network/connectivity'
import {
  appVersion,
  buildNumber,
  deviceModel,
  deviceParts,
  isTablet,
  osVersion,
} from '@/platform/system/device'
import { devicePixels } from '@/platform/system/devicePixels'

/** Names go out without their first blank, as the services expect them. */
const written = (name: string) => name.replace(' ', '_') || undefined

/** What the league's services are told of the device; what it doesn't tell is left out. */
export const getDeviceInfo = async () => {
  const [parts, { type }] = await Promise.all([deviceParts(), currentConnection()])
  const { height, width } = devicePixels()
  return {
    deviceInfo: {
      capabilities: {},
      // Phones and tablets count as the television devices of their system.
      ctvDevice: parts.isFireTv ? 'FireTV' : 'AndroidTV',
      displayHeight: height,
      displayWidth: width,
      networkType: type,
      memory: parts.memory,
      diskCapacity: parts.diskCapacity,
      isLocationEnabled: parts.isLocationEnabled,
      manufacturer: written(parts.manufacturer),
      model: written(deviceModel),
      osName: 'Android',
      osVersion: written(osVersion),
      vendor: written(parts.brand),
      version: written(parts.board),
      versionName: written([appVersion, buildNumber].filter(Boolean).join('.')),
    },
    deviceType: isTablet() ? 'Tablet' : 'MobilePhone',
  }
}
