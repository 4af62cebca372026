/*
 * Reads facts about the device and the build from native modules. The constants are read once,
 * when this module loads, while the language, the carrier and the device's parts are read anew on
 * each call. A text that the device doesn't tell becomes "", except the language, which falls back
 * to English.
 */
import { fetch } from '@react-native-community/netinfo'
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import * as Device from 'expo-device'
import { Paths } from 'expo-file-system'
import { getLocales } from 'expo-localization'
import { hasServicesEnabledAsync } from 'expo-location'
import { Platform } from 'react-native'

export { isTablet, windowSize, windowSize as windowSizeInLayout } from './screenSize'

export const platformName = 'android'
export const isDevelopment: boolean = __DEV__
export const isTelevision: boolean = Platform.isTV

export const appVersion: string = nativeApplicationVersion ?? ''
export const buildNumber: string = nativeBuildVersion ?? ''
export const deviceModel: string = Device.modelName ?? ''
export const osVersion: string = Device.osVersion ?? ''

export const deviceLanguage = (): string => getLocales()[0]?.languageCode ?? 'en'

/** The mobile carrier's name; "" if the device isn't on a mobile network. */
export const carrierName = async (): Promise<string> => {
  // This is NetInfo's `fetch`, which hides the global one here. Checking `type` also narrows
  // `details` to the kind that has a carrier.
  const { details, type } = await fetch()
  return type === 'cellular' ? (details.carrier ?? '') : ''
}

export interface DeviceParts {
  /** The manufacturer's code name for the model; in a browser, the browser's name. */
  readonly board: string
  readonly brand: string
  readonly manufacturer: string
  /** In bytes, like `memory`. */
  readonly diskCapacity: number | undefined
  readonly memory: number | undefined
  readonly isFireTv: boolean
  readonly isLocationEnabled: boolean
}

/**
 * The two checks run one after the other, and if either fails, the whole call rejects.
 */
export const deviceParts = async (): Promise<DeviceParts> => ({
  board: Device.designName ?? '',
  brand: Device.brand ?? '',
  manufacturer: Device.manufacturer ?? '',
  diskCapacity: Paths.totalDiskSpace,
  memory: Device.totalMemory ?? undefined,
  isFireTv: await Device.hasPlatformFeatureAsync('amazon.hardware.fire_tv'),
  isLocationEnabled: await hasServicesEnabledAsync(),
})
