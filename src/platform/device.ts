/*
 * Collects what the app can tell about itself and its phone. All but the language and the carrier
 * are read once, when the module loads, and a value that the platform doesn't know becomes ''.
 */
import { fetch } from '@react-native-community/netinfo'
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import * as Device from 'expo-device'
import { getLocales } from 'expo-localization'

export { isTablet, windowSize } from './screenSize'

export const platformName = 'android'
export const isDevelopment: boolean = __DEV__

export const appVersion: string = nativeApplicationVersion ?? ''
export const buildNumber: string = nativeBuildVersion ?? ''
export const deviceModel: string = Device.modelName ?? ''
export const osVersion: string = Device.osVersion ?? ''

/**
 * Read at each call, with English if the first locale has no language code.
 */
export const deviceLanguage = (): string => getLocales()[0]?.languageCode ?? 'en'

/** The phone company whose network carries the app now, '' on any other network. */
export const carrierName = async (): Promise<string> => {
  const { details, type } = await fetch()
  return type === 'cellular' ? (details.carrier ?? '') : ''
}
