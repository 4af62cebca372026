import { currentConnection } from '@/platform/connectivity'
import { appVersion, buildNumber, deviceModel, isTablet, osVersion } from '@/platform/device'

/** Names go out without their first blank, as the services expect them. */
const written = (name: string) => name.replace(' ', '_') || undefined

/** What the league's services are told of the device. */
export const getDeviceInfo = async () => ({
  deviceInfo: {
    capabilities: {},
    // Phones and tablets count as the television devices of their system.
    ctvDevice: 'AndroidTV',
    networkType: (await currentConnection()).type,
    model: written(deviceModel),
    osName: 'Android',
    osVersion: written(osVersion),
    versionName: written([appVersion, buildNumber].filter(Boolean).join('.')),
  },
  deviceType: isTablet() ? 'Tablet' : 'MobilePhone',
})
