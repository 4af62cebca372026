/*
 * Gathers the gateway credentials of the clubs' apps from the settings and picks the set for the
 * device in use. The whole table is filled once, when the module loads; a later call just selects
 * from it by platform, form and environment, and renames the fields.
 */
import { setting } from '@/config/environment/hosts'
import { isTablet } from '@/platform/system/device'
import { devices, getDevicePlatform } from '../video/devicePlatform'

const credentials = (device: string, tier: 'PRODUCTION' | 'STAGING') => {
  // For ANDROID_PHONE and STAGING, part('ID') reads CLUBS_ANDROID_PHONE_STAGING_CLIENT_ID.
  const part = (name: string) => setting(`CLUBS_${device}_${tier}_CLIENT_${name}`)
  return { qorClientId: part('ID'), qorClientKey: part('KEY'), qorClientSecret: part('SECRET') }
}

const ofDevice = (device: string) => ({
  production: credentials(device, 'PRODUCTION'),
  staging: credentials(device, 'STAGING'),
})

/** With these the clubs' apps and pages identify themselves to the gateway. */
export const CLUBS_APIGEE_CREDENTIALS = {
  android: { phone: ofDevice('ANDROID_PHONE'), tablet: ofDevice('ANDROID_TABLET') },
  desktop: ofDevice('DESKTOP'),
  ios: { phone: ofDevice('IOS_PHONE'), tablet: ofDevice('IOS_TABLET') },
} as const

const ofThisDevice = () => {
  const { android, desktop, ios } = CLUBS_APIGEE_CREDENTIALS
  const form = isTablet() ? 'tablet' : 'phone'
  const platform = getDevicePlatform()
  if (platform === devices.AndroidOS) return android[form]
  // A platform that is neither Android nor iOS gets the desktop set, which has no split by form.
  return platform === devices.iOS ? ios[form] : desktop
}

export const getClubsApigeeCredentials = (environment: 'production' | 'staging') => {
  const { qorClientId, qorClientKey, qorClientSecret } = ofThisDevice()[environment]
  return { clientId: qorClientId, clientKey: qorClientKey, clientSecret: qorClientSecret }
}
