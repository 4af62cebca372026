import Constants from 'expo-constants'
import type { DeviceParts } from './device'

export { isTablet, windowSize } from './screenSize'

// The browser plays an Android device, also towards the backends.
export const platformName = 'android'
export const isDevelopment: boolean = __DEV__
export const isTelevision: boolean = false

export const appVersion: string = Constants.expoConfig?.version ?? ''
export const buildNumber = ''
export const deviceModel = 'Browser'
export const osVersion = ''

export const deviceLanguage = (): string => navigator.language.split('-')[0] ?? 'en'

export const carrierName = async (): Promise<string> => ''

/** A browser tells a page next to nothing of its device. */
export const deviceParts = async (): Promise<DeviceParts> => ({
  board: '',
  brand: '',
  manufacturer: '',
  diskCapacity: undefined,
  memory: undefined,
  isFireTv: false,
  isLocationEnabled: 'geolocation' in navigator,
})
