/*
 * Offers the same names as the Android variant, filled with what a browser can tell, and with ''
 * or fixed texts for the rest.
 */
import Constants from 'expo-constants'

export { isTablet, windowSize } from './screenSize'

// The browser plays an Android device, also towards the backends.
export const platformName = 'android'
export const isDevelopment: boolean = __DEV__

export const appVersion: string = Constants.expoConfig?.version ?? ''
export const buildNumber = ''
export const deviceModel = 'Browser'
export const osVersion = ''

/**
 * Cuts off the region: 'de-AT' gives 'de'.
 */
export const deviceLanguage = (): string => navigator.language.split('-')[0] ?? 'en'

export const carrierName = async (): Promise<string> => ''
