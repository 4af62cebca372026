import { appConfig } from './appConfig'
import type { DeviceParts } from './device'
import { getDeviceInfo } from './userAgent'

export { isTablet, windowSize } from './screenSize'

/** For layout events. In Firefox, `windowSize` still gives the previous size during them. */
export const windowSizeInLayout = (): { width: number; height: number } => {
  const { clientHeight: height, clientWidth: width } = document.documentElement
  return { height, width }
}

const browser = getDeviceInfo(navigator)

// The app treats browsers as Android devices, and so do the backends.
export const platformName = 'android'
export const isDevelopment: boolean = __DEV__
export const isTelevision: boolean = false

export const appVersion: string = appConfig?.version ?? ''
export const buildNumber = ''
export const deviceModel: string = browser.model
export const osVersion: string = browser.osName === 'Android' ? browser.osVersion : ''

export const deviceLanguage = (): string => navigator.language.split('-')[0] ?? 'en'

export const carrierName = async (): Promise<string> => ''

/** Browsers tell little about the device. `board` is the browser's name. */
export const deviceParts = async (): Promise<DeviceParts> => ({
  board: browser.version,
  brand: '',
  manufacturer: '',
  diskCapacity: undefined,
  memory: undefined,
  isFireTv: false,
  isLocationEnabled: 'geolocation' in navigator,
})
