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

/** The services expect "_" in place of a name's first space. */
const written = (name: string) => name.replace(' ', '_') || undefined

/** Describes the device for the league's services. Unknown values are left out. */
export const getDeviceInfo = async () => {
  const [parts, { type }] = await Promise.all([deviceParts(), currentConnection()])
  const { height, width } = devicePixels()
  return {
    deviceInfo: {
      capabilities: {},
      // The services expect a television's name even from phones and tablets.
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
